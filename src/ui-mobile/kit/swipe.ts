/** How far a finger has gone, to the right and down. */
export interface Move {
  dx: number;
  dy: number;
}

/** From here on it is a movement, no unsteady press. */
const START = 10;
const SWIPE = 50;

export const isSideways = ({ dx, dy }: Move) => Math.abs(dx) > START && Math.abs(dx) > 2 * Math.abs(dy);

/** The side to which the finished movement swiped; none for a short or a slanting one. */
export function swipeOf(move: Move): "left" | "right" | undefined {
  if (!isSideways(move) || Math.abs(move.dx) < SWIPE) return undefined;
  return move.dx < 0 ? "left" : "right";
}

export const isUpright = ({ dx, dy }: Move) => Math.abs(dy) > START && Math.abs(dy) > 2 * Math.abs(dx);

/** Whether the finished movement flung something up or down. */
export function flingOf(move: Move): "up" | "down" | undefined {
  if (!isUpright(move) || Math.abs(move.dy) < SWIPE) return undefined;
  return move.dy < 0 ? "up" : "down";
}
