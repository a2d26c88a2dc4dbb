import { fetchStatus } from "@/core/constants";
import { type LiveClassFacts, liveClassStateOf } from "./liveClassState";

const start = Date.parse("2026-03-01T10:00:00Z");
const end = Date.parse("2026-03-01T11:00:00Z");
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
const elsewhere = { ...meeting, isExternalZoomApp: true, isCurrentVersionSupportsZoomApp: false };

test.each<[string, LiveClassFacts, number, string]>([
  ["an own stream needs no meeting kit", own, start, "live"],
  ["its last moment counts", own, end, "live"],
  ["the end passes", own, end + 1, "over"],
  ["a countdown that ran out beats a slow clock", { ...own, isCountDownTimeOver: true }, start - 900, "live"],
  ["but not the end", { ...own, isCountDownTimeOver: true }, end + 1, "over"],
  ["it is still ahead", own, start - 1, "scheduled"],
  ["cancelled, whatever the time", { ...own, isLiveCancelled: true }, end + 1, "cancelled"],
  ["before it is asked for", { ...meeting, liveDetailsFetchStatus: fetchStatus.IDLE }, start, "fetching"],
  ["an old app", { ...meeting, isCurrentVersionSupportsZoomApp: false }, start, "unsupported"],
  [
    "an old app opens a link all the same",
    { ...meeting, isExternalLive: true, isCurrentVersionSupportsZoomApp: false },
    start,
    "live",
  ],
  ["an app of their own asks for an entry first", elsewhere, end + 1, "unregistered"],
  ["and then lets them in", { ...elsewhere, isRegistered: true }, start, "live"],
])("%s", (_name, facts, now, state) => expect(liveClassStateOf(facts, now)).toBe(state));
