import { type ComponentType, memo } from 'react';

/** A prop's name, or what is read out of the props. */
type Watched<P> = keyof P | ((props: P) => unknown);

/** Memoises a component on the watched values only. Its handlers stay those of its last render. */
export const memoOn = <P extends object>(Component: ComponentType<P>, watched: Watched<P>[]) =>
  memo(Component, (before, after) =>
    watched.every((value) =>
      typeof value === 'function' ? Object.is(value(before), value(after)) : Object.is(before[value], after[value]),
    ),
  );
