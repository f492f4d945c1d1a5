import { useEffect, useRef, useState } from 'react';
import { PanResponder } from 'react-native';

/** Less is a press. */
const SLOP = 6;

/** Distances are from where the drag began, downwards is positive; speeds are in points a millisecond. */
interface Drag {
  takes: (distance: number) => boolean;
  onDrag: (distance: number) => void;
  onRelease: (distance: number, speed: number) => void;
}

/** The props of a view that takes upright drags from its content, and leaves it presses and sideways ones. */
export const useVerticalDrag = (drag: Drag) => {
  const latest = useRef(drag);
  useEffect(() => {
    latest.current = drag;
  });
  // One for the life of the view: a new one would forget a drag that is under way.
  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) =>
        Math.abs(dy) > Math.max(SLOP, Math.abs(dx)) && latest.current.takes(dy),
      // A modal's window would keep a touch that nobody inside it has taken, and nobody would be asked again.
      onStartShouldSetPanResponder: () => latest.current.takes(0),
      onPanResponderMove: (_, { dy }) => latest.current.onDrag(dy),
      onPanResponderRelease: (_, { dy, vy }) => latest.current.onRelease(dy, vy || 0),
      onPanResponderTerminate: () => latest.current.onRelease(0, 0),
    }),
  );
  return responder.panHandlers;
};
