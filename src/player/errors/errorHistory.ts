import { persist } from "@/core/storage";

const KEY = "PlayerErrorData";
const VERSION = 1;
const NO_AGE_LIMIT = 0;
/** Errors within this time belong together. */
const WINDOW_SECONDS = 40 * 60;
/** So long after the first of them the learner may report. */
const PATIENCE_SECONDS = 120;

interface PlayerErrorData {
  /** Start of the running window; 0 for none. */
  errorTimeInSec: number;
  lastForceRestartDeviceErrorTimeInSec: number;
}

const seconds = (now: number) => Math.ceil(now / 1000);

const read = (): PlayerErrorData =>
  persist.getValueSync<PlayerErrorData>(KEY, VERSION, NO_AGE_LIMIT) ?? {
    errorTimeInSec: 0,
    lastForceRestartDeviceErrorTimeInSec: 0,
  };

/** Notes an error. Answers how many seconds the learner should wait before reporting it. */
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

/** After a report the next error begins anew. */
export function forgetErrors(): void {
  persist.setValue(KEY, { ...read(), errorTimeInSec: 0 }, VERSION);
}

const IGNORE_1080 = "playerIgnore1080pTrack";

/** Leaves out the highest pictures from now on. True the first time, when that is worth another try. */
export function skipHighestPictures(): boolean {
  const known = persist.getValueSync<{ val: number }>(IGNORE_1080, VERSION, NO_AGE_LIMIT)?.val;
  persist.setValue(IGNORE_1080, { val: 1 }, VERSION);
  return !known;
}
