/** How far a finger has moved to the right and down. */
export interface Move {
  dx: number;
  dy: number;
}

/** Distance in points from which a touch counts as a movement, and no longer as a press. */
const START = 10;
const SWIPE = 50;

export const isSideways = ({ dx, dy }: Move) => Math.abs(dx) > START && Math.abs(dx) > 2 * Math.abs(dy);

/** Direction of a finished horizontal swipe. Undefined if the movement was too short or diagonal. */
export function swipeOf(move: Move): "left" | "right" | undefined {
  if (!isSideways(move) || Math.abs(move.dx) < SWIPE) return undefined;
  return move.dx < 0 ? "left" : "right";
}

export const isUpright = ({ dx, dy }: Move) => Math.abs(dy) > START && Math.abs(dy) > 2 * Math.abs(dx);

/** Direction of a finished vertical swipe. Undefined if the movement was too short or diagonal. */
export function flingOf(move: Move): "up" | "down" | undefined {
  if (!isUpright(move) || Math.abs(move.dy) < SWIPE) return undefined;
  return move.dy < 0 ? "up" : "down";
}
