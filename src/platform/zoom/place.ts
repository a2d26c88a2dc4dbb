import type { ZoomViewProps } from "./contract";

/** Position of zoomed content. `x` and `y` are the offset of its centre from the centre of its frame. */
export interface Place {
  scale: number;
  x: number;
  y: number;
}
interface Point {
  x: number;
  y: number;
}
type Frame = Pick<ZoomViewProps, "width" | "height" | "minScale" | "maxScale">;

export const within = (value: number, lowest: number, highest: number) => {
  "worklet";
  return Math.min(highest, Math.max(lowest, value));
};

/** Limits the offset, so that the content always covers its whole frame. */
export const keepIn = ({ scale, x, y }: Place, { width, height }: Frame): Place => {
  "worklet";
  const reach = Math.max(0, scale - 1) / 2;
  return {
    scale,
    x: within(x, -reach * width, reach * width),
    y: within(y, -reach * height, reach * height),
  };
};

/** Zooms so that the point below the fingers stays below them. Points are relative to the centre of the frame. */
export const pinch = (start: Place, factor: number, from: Point, to: Point, frame: Frame): Place => {
  "worklet";
  const scale = within(start.scale * factor, frame.minScale, frame.maxScale);
  const growth = scale / start.scale;
  return keepIn(
    { scale, x: to.x - (from.x - start.x) * growth, y: to.y - (from.y - start.y) * growth },
    frame,
  );
};
