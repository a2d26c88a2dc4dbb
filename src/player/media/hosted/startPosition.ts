/** If the learner left a video this close to its end, the video starts from the beginning the next time. */
const LAST_SECONDS = 60;

export interface Start {
  seconds: number;
  /**
   * True if the position was requested, for example by a link or a bookmark. False if the learner left the video there.
   * A requested position is used even if it is close to the end.
   */
  isAskedFor: boolean;
}

interface Known {
  /** The position at which the learner left the video, or the position from a link or a bookmark. */
  stored: number;
  isStoredAskedFor?: boolean;
  /** Start time in the URL of the video. */
  inAddress: number;
}

export const startOf = ({ stored, isStoredAskedFor, inAddress }: Known): Start =>
  stored > 0
    ? { seconds: stored, isAskedFor: Boolean(isStoredAskedFor) }
    : { seconds: inAddress, isAskedFor: true };

/**
 * Returns the start position, or 0 if too little of the video would be left to play. If the duration is unknown, the
 * start position is returned without this check.
 */
export function placeIn({ seconds, isAskedFor }: Start, duration?: number): number {
  if (!duration) return seconds;
  const isWorthIt = isAskedFor ? seconds < duration : duration - seconds > LAST_SECONDS;
  return isWorthIt ? seconds : 0;
}
