/*
 * Checks the state of a live class around its limits, passing in the current time so that the
 * clock has no influence.
 */
import { livePlayerStatus } from "./constants";
import { getlivePlayerState } from "./liveClasses";

const times = { startTime: "2026-03-10T09:00:00Z", endTime: "2026-03-10T10:00:00Z" };
const { SHEDULED, LIVE, COMPLETED, CANCELED, INVALID } = livePlayerStatus;

// Both limits still count as live, and one millisecond beyond them changes the state. Cancellation
// takes precedence over the time.
test.each([
  ["2026-03-10T08:59:59.999Z", {}, SHEDULED],
  ["2026-03-10T09:00:00Z", {}, LIVE],
  ["2026-03-10T10:00:00Z", {}, LIVE],
  ["2026-03-10T10:00:00.001Z", {}, COMPLETED],
  ["2026-03-10T09:30:00Z", { isCancelld: true }, CANCELED],
  ["2026-03-10T09:30:00Z", { endTime: "" }, INVALID],
])("returns for a live class at %s with %j the state %i", (now, changes, state) => {
  const liveLessonData = { ...times, isCancelld: false, cancelReason: null, ...changes };
  expect(getlivePlayerState({ liveLessonData }, Date.parse(now))).toBe(state);
});
