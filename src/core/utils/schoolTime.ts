import { persist } from "@/core/storage";

const STORED = "schoolClockLead";
const VERSION = 1;
const NO_AGE_LIMIT = 0;

let known: number | undefined;

/**
 * The school's clock less the phone's, in milliseconds; 0 for a phone that is right. A wrong phone is as wrong at the
 * next start, which may have no network.
 */
function schoolClockLead(): number {
  known ??= persist.getValueSync<number>(STORED, VERSION, NO_AGE_LIMIT) ?? 0;
  return known;
}

const watchers = new Set<() => void>();

/** Hears each time that the school's clock is set. Returns the way to stop. */
export function watchSchoolClock(hear: () => void): () => void {
  watchers.add(hear);
  return () => void watchers.delete(hear);
}

/** What time it is at the school. All that opens and closes by the clock goes by it, whatever the phone shows. */
export const timeAtSchool = (): number => Date.now() + schoolClockLead();

/**
 * Tells that it is now between these two times at the school. While that can be true the clock stays as it is, so that
 * the time of one answer's way moves nothing.
 */
export function noteTimeAtSchool(earliest: number, latest: number): void {
  const [least, most] = [earliest - Date.now(), latest - Date.now()];
  const isPossible = (lead: number) => lead >= least && lead <= most;
  const lead = schoolClockLead();
  if (!(least <= most) || isPossible(lead)) return;
  known = isPossible(0) ? 0 : lead < least ? least : most;
  void persist.setValue(STORED, known, VERSION);
  for (const hear of watchers) hear();
}
