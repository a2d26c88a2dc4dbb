import { urls } from "@/core/constants";
import { canOpen, readLiveClass, type WayIn, wayInto } from "./details";
import { readJoinAddress, roomQueryOf, webinarPathOf } from "./joinAddress";
import { livePageOf } from "./livePage";
import { isJoinFailure, passwordOf } from "./useMeeting";

const zoom = { meeting_id: 91, join_mode: 0 };
test.each<[string, object, WayIn, boolean?]>([
  ["a meeting", { provider: 7, zoom_settings: zoom }, "meeting"],
  ["a meeting without a kit", { provider: 7, zoom_settings: { ...zoom, join_url: "a" } }, "link", false],
  ["a meeting with neither", { provider: 7, zoom_settings: zoom }, "meeting", false],
  ["a meeting in its own app", { provider: 7, zoom_settings: { ...zoom, join_mode: 1 } }, "link"],
  ["a meeting without a number", { provider: 7, zoom_settings: { join_mode: 1 } }, "page"],
  ["a webinar", { provider: 11, settings: { join_url: "https://s.test/a" }, zoom_settings: null }, "webinar"],
  ["a webinar without an address", { provider: 11, settings: null }, "page"],
  ["a class in the school's room", { provider: 12, settings: { join_url: "https://s.test/a" } }, "room"],
])("%s opens where it is held", (_name, live_lesson, way, hasMeetings = true) =>
  expect(wayInto(readLiveClass({ live_lesson }), hasMeetings)).toBe(way),
);

test.each([
  [5, "4.79", false],
  [4.79, "4.79", true],
  [0, "4.79", true],
  [null, "4.79", true],
  ["soon", "4.79", true],
])("a class that asks for version %s opens in %s: %s", (least, version, isOpen) =>
  expect(canOpen(readLiveClass({ zoom_android_sdk_version: least }), version)).toBe(isOpen),
);

test("a stream's code reaches its page whole, in any script", () => {
  const address = livePageOf({ isLink: false, embedded: "<b>é ढ 🍞</b>" });
  const [page, code] = address.split("?live_code=");
  expect(page).toBe(`${urls.CDN_BASE_URL}/livePlayer/livePlayer_v5`);
  expect(atob(code)).toBe("<b>é &#2338; &#127838;</b>");
});

test("only a code of 21 tells that the learner left by themselves", () => {
  const failures = ["error 21", "error 121", "meeting 9210 is full"].map((text) =>
    isJoinFailure(new Error(text)),
  );
  expect(failures).toEqual([false, true, true]);
  expect(isJoinFailure({})).toBe(false);
});

test("a password of eight characters is plain", () =>
  expect(passwordOf({ password: "breadand" }, 1007, 1)).toBe("breadand"));

test("a webinar's page is found by the third and fourth piece of its address", () => {
  const address = readJoinAddress("https://s.test/app/live/1007/88/now?seat=1&x=2");
  expect(webinarPathOf(address)).toBe("/learn/live-webinar/1007/88");
  expect(address.query).toBe("seat=1&x=2");
  expect(webinarPathOf(readJoinAddress("https://s.test/live/1007"))).toBeUndefined();
});

test("nothing of the learner adds parameters to the room's page", () => {
  const learner = {
    sharedIsUserLoggedIn: true,
    sharedUserProfilePhoto: null,
    sharedWaterMarkMsg: "Salt & bread=1",
    sharedWaterMarkStatus: false,
  };
  const query = roomQueryOf(readJoinAddress("https://s.test/a"), learner);
  expect(query).toBe(
    "sharedIsUserLoggedIn=true&sharedUserProfilePhoto=null&sharedWaterMarkMsg=Salt%20%26%20bread%3D1&sharedWaterMarkStatus=false",
  );
});
