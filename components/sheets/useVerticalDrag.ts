import { useEffect, useRef, useState } from 'react';
import { PanResponder } from 'react-native';

/** A shorter movement is a press. */
const SLOP = 6;

/** Distances are from where the drag began, downwards is positive; speeds are in points a millisecond. */
interface Drag {
  takes: (distance: number) => boolean;
  onDrag: (distance: number) => void;
  onRelease: (distance: number, speed: number) => void;
}

/** Pan handlers for a view that captures vertical drags, and leaves presses and horizontal drags to its content. */
export const useVerticalDrag = (drag: Drag) => {
  const latest = useRef(drag);
  useEffect(() => {
    latest.current = drag;
  });
  // Created once: a new responder would lose a drag in progress.
  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) =>
        Math.abs(dy) > Math.max(SLOP, Math.abs(dx)) && latest.current.takes(dy),
      // In a modal, an unclaimed touch goes to the modal's window, and its moves never reach this view.
      onStartShouldSetPanResponder: () => latest.current.takes(0),
      onPanResponderMove: (_, { dy }) => latest.current.onDrag(dy),
      onPanResponderRelease: (_, { dy, vy }) => latest.current.onRelease(dy, vy || 0),
      onPanResponderTerminate: () => latest.current.onRelease(0, 0),
    }),
  );
  return responder.panHandlers;
};
