import { type ComponentType, memo } from 'react';

/** A prop's name, or what is read out of the props. */
type Watched<P> = keyof P | ((props: P) => unknown);

/** The component, drawn again only when one of the watched values changes; handlers stay those of the last drawing. */
export const memoOn = <P extends object>(Component: ComponentType<P>, watched: Watched<P>[]) =>
  memo(Component, (before, after) =>
    watched.every((value) =>
      typeof value === 'function' ? Object.is(value(before), value(after)) : Object.is(before[value], after[value]),
    ),
  );
