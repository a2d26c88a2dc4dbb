/** The part of a scroll event that the top bar uses, to hide while the learner scrolls down. */
export interface ScrollEvent {
  nativeEvent: {
    contentOffset: { y: number };
    velocity?: { y: number };
  };
}

export type ScrollDirection = "towardsTop" | "awayFromTop" | "none";

/**
 * Returns whether the learner scrolls towards the top of the content or away from it. Browsers report no velocity, so
 * the offset is compared with the previous one. When scrolling ends, browsers send another event with the same offset,
 * which has no direction.
 */
export function scrollDirectionOf({ nativeEvent }: ScrollEvent, lastOffset: number): ScrollDirection {
  const { contentOffset, velocity } = nativeEvent;
  if (contentOffset.y <= 0) return "towardsTop";
  if (velocity) return velocity.y < 0 ? "towardsTop" : "awayFromTop";
  if (contentOffset.y === lastOffset) return "none";
  return contentOffset.y < lastOffset ? "towardsTop" : "awayFromTop";
}
