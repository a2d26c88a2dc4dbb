import { persist } from "@/core/storage";

const KEY = "PlayerErrorData";
const VERSION = 1;
const NO_AGE_LIMIT = 0;
/** An error that occurs within this time after the first error of a series belongs to the same series. */
const WINDOW_SECONDS = 40 * 60;
/** Seconds after the first error of a series until the learner can report it. */
const PATIENCE_SECONDS = 120;

interface PlayerErrorData {
  /** Time of the first error in the current series, or 0 if there is no current series. */
  errorTimeInSec: number;
  lastForceRestartDeviceErrorTimeInSec: number;
}

const seconds = (now: number) => Math.ceil(now / 1000);

const read = (): PlayerErrorData =>
  persist.getValueSync<PlayerErrorData>(KEY, VERSION, NO_AGE_LIMIT) ?? {
    errorTimeInSec: 0,
    lastForceRestartDeviceErrorTimeInSec: 0,
  };

/** Records an error. Returns the number of seconds until the learner can report it. */
export function noteError(now = Date.now()): number {
  const time = seconds(now);
  const record = read();
  const errorTimeInSec =
    record.errorTimeInSec < time - WINDOW_SECONDS || record.errorTimeInSec > time
      ? time
      : record.errorTimeInSec;
  persist.setValue(KEY, { ...record, errorTimeInSec }, VERSION);
  return Math.max(0, errorTimeInSec - (time - PATIENCE_SECONDS));
}

/** Must be called when the learner reports an error. The next error then starts a new series. */
export function forgetErrors(): void {
  persist.setValue(KEY, { ...read(), errorTimeInSec: 0 }, VERSION);
}

const IGNORE_1080 = "playerIgnore1080pTrack";

/** Excludes 1080p video from now on. Returns true if it wasn't excluded before, so a retry can help. */
export function skipHighestPictures(): boolean {
  const known = persist.getValueSync<{ val: number }>(IGNORE_1080, VERSION, NO_AGE_LIMIT)?.val;
  persist.setValue(IGNORE_1080, { val: 1 }, VERSION);
  return !known;
}
