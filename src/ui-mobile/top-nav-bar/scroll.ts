/** What the bar reads of a list's scroll events. */
export interface ScrollEvent {
  nativeEvent: {
    contentOffset: { y: number };
    velocity?: { y: number };
  };
}

export type Move = "towardsTop" | "awayFromTop" | "none";

/**
 * Where the content is going. Browsers report no velocity: there the last offset tells, and an event without a
 * change (they send one when the scrolling ends) tells nothing.
 */
export function moveOf({ nativeEvent }: ScrollEvent, lastOffset: number): Move {
  const { contentOffset, velocity } = nativeEvent;
  if (contentOffset.y <= 0) return "towardsTop";
  if (velocity) return velocity.y < 0 ? "towardsTop" : "awayFromTop";
  if (contentOffset.y === lastOffset) return "none";
  return contentOffset.y < lastOffset ? "towardsTop" : "awayFromTop";
}
