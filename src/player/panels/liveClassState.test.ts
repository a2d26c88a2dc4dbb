/*
 * Checks liveClassStateOf with a table of facts, a time and the expected state. The time is passed
 * as a number, so no clock has to be faked. The rows build on three sets of facts, each derived
 * from the one before.
 */
import { fetchStatus } from "@/core/constants";
import { type LiveClassFacts, liveClassStateOf } from "./liveClassState";

/**
 * The same moments as in the facts below, as milliseconds, so that rows can test one millisecond
 * before or after a limit.
 */
const start = Date.parse("2026-03-01T10:00:00Z");
const end = Date.parse("2026-03-01T11:00:00Z");
/**
 * Has no fetch status and no support flag. Both are then undefined, which neither counts as
 * fetching nor as unsupported.
 */
const own: LiveClassFacts = {
  isLessonIsReady: true,
  isLiveCancelled: false,
  liveStartTime: "2026-03-01T10:00:00Z",
  liveEndTime: "2026-03-01T11:00:00Z",
  isCountDownTimeOver: false,
};
const meeting = {
  ...own,
  liveDetailsFetchStatus: fetchStatus.SUCCESS,
  isCurrentVersionSupportsZoomApp: true,
};
/**
 * Support is false here, yet the state isn't "unsupported", because that check skips classes in
 * the provider's app. Without isRegistered the result is "unregistered", even after the end.
 */
const elsewhere = { ...meeting, isExternalZoomApp: true, isCurrentVersionSupportsZoomApp: false };

test.each<[string, LiveClassFacts, number, string]>([
  ["is live for the platform's own stream without the meeting SDK", own, start, "live"],
  ["is live until the end time", own, end, "live"],
  ["is over after the end time", own, end + 1, "over"],
  [
    "is live after the countdown, even if the phone's clock is behind",
    { ...own, isCountDownTimeOver: true },
    start - 900,
    "live",
  ],
  [
    "is over after the end time, even if the countdown has ended",
    { ...own, isCountDownTimeOver: true },
    end + 1,
    "over",
  ],
  ["is scheduled before the start time", own, start - 1, "scheduled"],
  ["is cancelled at any time", { ...own, isLiveCancelled: true }, end + 1, "cancelled"],
  [
    "is fetching before the request is sent",
    { ...meeting, liveDetailsFetchStatus: fetchStatus.IDLE },
    start,
    "fetching",
  ],
  [
    "is unsupported in an old version of the app",
    { ...meeting, isCurrentVersionSupportsZoomApp: false },
    start,
    "unsupported",
  ],
  [
    "is live for a class with a link in an old version of the app",
    { ...meeting, isExternalLive: true, isCurrentVersionSupportsZoomApp: false },
    start,
    "live",
  ],
  ["requires a registration for classes in the provider's app", elsewhere, end + 1, "unregistered"],
  [
    "is live in the provider's app after the registration",
    { ...elsewhere, isRegistered: true },
    start,
    "live",
  ],
])("%s", (_name, facts, now, state) => expect(liveClassStateOf(facts, now)).toBe(state));
