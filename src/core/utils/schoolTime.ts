import { persist } from "@/core/storage";

const STORED = "schoolClockLead";
const VERSION = 1;
const NO_AGE_LIMIT = 0;

let known: number | undefined;

/**
 * The difference between the school's clock and the phone's clock in milliseconds, or 0 if the phone's clock is right.
 * The difference is stored, because the app may have no network at its next start.
 */
function schoolClockLead(): number {
  known ??= persist.getValueSync<number>(STORED, VERSION, NO_AGE_LIMIT) ?? 0;
  return known;
}

const watchers = new Set<() => void>();

/** Calls `hear` whenever the difference to the school's clock changes. Returns the function that unsubscribes. */
export function watchSchoolClock(hear: () => void): () => void {
  watchers.add(hear);
  return () => void watchers.delete(hear);
}

/**
 * The current time by the school's clock. Everything that opens or closes at a certain time uses it, because the
 * phone's clock may be wrong.
 */
export const timeAtSchool = (): number => Date.now() + schoolClockLead();

/**
 * Corrects the school's clock after a response. The current time at the school is between `earliest` and `latest`. The
 * clock only changes if it is outside this range, so that the varying duration of requests doesn't move it.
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
