/** Where the slides of a carousel stand, in widths of one slide. */
export interface Track {
  count: number;
  slideWidth: number;
  /** A looping carousel draws its slides three times over and keeps to the middle. */
  isLooping: boolean;
}

const leadOf = ({ count, isLooping }: Track) => (isLooping ? count : 0);

export const offsetOf = (track: Track, slide: number) => (leadOf(track) + slide) * track.slideWidth;

/** The slide that stands nearest at a scroll offset. */
export function slideAt(track: Track, offset: number): number {
  const place = Math.round(offset / track.slideWidth);
  return track.isLooping ? place % track.count : Math.min(Math.max(place, 0), track.count - 1);
}

/** Whether the strip came to rest on a slide, and not under a finger between two. */
export const isAtRest = ({ slideWidth }: Track, offset: number) =>
  Math.abs(offset - Math.round(offset / slideWidth) * slideWidth) < 2;
