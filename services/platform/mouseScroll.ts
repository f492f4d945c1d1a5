import type { ScrollView } from 'react-native';

export interface MouseScroll {
  /** The mouse wheel has turned by one notch. */
  onNotch: (direction: 1 | -1) => void;
  /** The mouse drag has ended. */
  onDragEnd: () => void;
}

/** Lets a mouse scroll and drag a horizontal strip. Returns the function that removes the listeners. */
export const mouseScroll = (_strip: ScrollView, _on: MouseScroll) => () => {};
