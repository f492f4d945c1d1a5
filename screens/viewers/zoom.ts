import { clamp } from '@tornelo/tornelo-ui';

export interface Point {
  x: number;
  y: number;
}

/** How large the picture is drawn, and how far its middle lies from the frame's. */
export interface Zoom extends Point {
  scale: number;
}

/** The side of the square picture, and the size of the frame that it is seen through. */
export interface Sizes {
  side: number;
  width: number;
  height: number;
}

export const WHOLE: Zoom = { scale: 1, x: 0, y: 0 };
const LARGEST = 5;

const within = (value: number, limit: number) => (limit > 0 ? clamp(value, -limit, limit) : 0);

/** Scales the picture and moves its point under `from` to `to`, without leaving a gap at the frame's edges. */
export const zoomed = (zoom: Zoom, factor: number, from: Point, to: Point, { side, width, height }: Sizes): Zoom => {
  const scale = clamp(zoom.scale * factor, 1, LARGEST);
  const growth = scale / zoom.scale;
  return {
    scale,
    x: within(to.x - (from.x - zoom.x) * growth, (side * scale - width) / 2),
    y: within(to.y - (from.y - zoom.y) * growth, (side * scale - height) / 2),
  };
};
