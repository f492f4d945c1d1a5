import type { ScrollView } from 'react-native';

export interface MouseScroll {
  /** The mouse wheel has turned by one notch. */
  onNotch: (direction: 1 | -1) => void;
  /** The mouse has let go of what it dragged. */
  onDragEnd: () => void;
}

/** Lets a mouse move a sideways strip, which browsers leave to fingers. Call the result to end it. */
export const mouseScroll = (_strip: ScrollView, _on: MouseScroll) => () => {};
