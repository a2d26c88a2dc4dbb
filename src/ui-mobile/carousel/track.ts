/** Layout of a carousel's slides. */
export interface Track {
  count: number;
  slideWidth: number;
  /**
   * A looping carousel renders all slides three times and always returns to the middle copy, so that the learner can
   * swipe endlessly in both directions.
   */
  isLooping: boolean;
}

const leadOf = ({ count, isLooping }: Track) => (isLooping ? count : 0);

export const offsetOf = (track: Track, slide: number) => (leadOf(track) + slide) * track.slideWidth;

/** The slide that is nearest to a scroll offset. */
export function slideAt(track: Track, offset: number): number {
  const place = Math.round(offset / track.slideWidth);
  return track.isLooping ? place % track.count : Math.min(Math.max(place, 0), track.count - 1);
}

/** Whether the carousel has stopped on a slide. False while a finger holds it between two slides. */
export const isAtRest = ({ slideWidth }: Track, offset: number) =>
  Math.abs(offset - Math.round(offset / slideWidth) * slideWidth) < 2;
