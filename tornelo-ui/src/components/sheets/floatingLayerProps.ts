import type { Key, ReactNode } from 'react';

export interface FloatingLayerProps {
  /** Names what the layer shows; none while it is empty. */
  contentKey?: Key;
  children: ReactNode;
}
