/** Nobody wants to go on so near the end. */
const LAST_SECONDS = 60;

export interface Start {
  seconds: number;
  /** A link, a bookmark or a chapter names the place: it counts also near the end. */
  isAskedFor: boolean;
}

interface Known {
  /** Where the learner was, or was sent to. */
  stored: number;
  isStoredAskedFor?: boolean;
  /** From the film's own address. */
  inAddress: number;
}

export const startOf = ({ stored, isStoredAskedFor, inAddress }: Known): Start =>
  stored > 0
    ? { seconds: stored, isAskedFor: Boolean(isStoredAskedFor) }
    : { seconds: inAddress, isAskedFor: true };

/** Where to begin, as far as the length is known. */
export function placeIn({ seconds, isAskedFor }: Start, duration?: number): number {
  if (!duration) return seconds;
  const isWorthIt = isAskedFor ? seconds < duration : duration - seconds > LAST_SECONDS;
  return isWorthIt ? seconds : 0;
}
