/*
 * Checks the plain functions behind a live class: the choice of the way in, the minimum app
 * version, the splitting and building of URLs, and the errors that count as failed joins. No
 * component is rendered and no meeting is started. Raw objects pass through `readLiveClass` first,
 * so the field names of the response are tested together with the decisions.
 */
import { urls } from "@/core/constants";
import { canOpen, readLiveClass, type WayIn, wayInto } from "./details";
import { readJoinAddress, roomQueryOf, webinarPathOf } from "./joinAddress";
import { livePageOf } from "./livePage";
import { isJoinFailure, passwordOf } from "./useMeeting";

/**
 * With this number and `join_mode` 0, the class opens in the SDK. The rows that spread the object
 * change one field to reach another result.
 */
const zoom = { meeting_id: 91, join_mode: 0 };
test.each<[string, object, WayIn, boolean?]>([
  ["a meeting", { provider: 7, zoom_settings: zoom }, "meeting"],
  [
    "a meeting in an app without the meeting SDK",
    { provider: 7, zoom_settings: { ...zoom, join_url: "a" } },
    "link",
    false,
  ],
  ["a meeting without SDK and link", { provider: 7, zoom_settings: zoom }, "meeting", false],
  ["a meeting in the provider's app", { provider: 7, zoom_settings: { ...zoom, join_mode: 1 } }, "link"],
  ["a meeting without a number", { provider: 7, zoom_settings: { join_mode: 1 } }, "page"],
  ["a webinar", { provider: 11, settings: { join_url: "https://s.test/a" }, zoom_settings: null }, "webinar"],
  ["a webinar without a URL", { provider: 11, settings: null }, "page"],
  ["a class in the school's room", { provider: 12, settings: { join_url: "https://s.test/a" } }, "room"],
])("opens %s in the right place", (_name, live_lesson, way, hasMeetings = true) =>
  expect(wayInto(readLiveClass({ live_lesson }), hasMeetings)).toBe(way),
);

// The minimum is inclusive, and a minimum of 0, null or text without a number excludes no version.
test.each([
  [5, "4.79", false],
  [4.79, "4.79", true],
  [0, "4.79", true],
  [null, "4.79", true],
  ["soon", "4.79", true],
])("decides whether a class with minimum version %s opens in version %s: %s", (least, version, isOpen) =>
  expect(canOpen(readLiveClass({ zoom_android_sdk_version: least }), version)).toBe(isOpen),
);

// `é` fits into Latin-1 and stays as it is, whereas ढ and 🍞 become entities with their code
// points. The emoji also shows that a surrogate pair is replaced as one character, not as two
// halves.
test("passes the embed code of a stream to its page without losing characters", () => {
  const address = livePageOf({ isLink: false, embedded: "<b>é ढ 🍞</b>" });
  const [page, code] = address.split("?live_code=");
  expect(page).toBe(`${urls.CDN_BASE_URL}/livePlayer/livePlayer_v5`);
  expect(atob(code)).toBe("<b>é &#2338; &#127838;</b>");
});

// 121 and 9210 contain the digits 21 as part of a longer number, so they still count as failures.
// An error without a message doesn't.
test("treats only error 21 as leaving the meeting", () => {
  const failures = ["error 21", "error 121", "meeting 9210 is full"].map((text) =>
    isJoinFailure(new Error(text)),
  );
  expect(failures).toEqual([false, true, true]);
  expect(isJoinFailure({})).toBe(false);
});

// Eight is the greatest length that skips decryption, so this covers the boundary.
test("uses a password of eight characters without decrypting it", () =>
  expect(passwordOf({ password: "breadand" }, 1007, 1)).toBe("breadand"));

// In the first URL, 1007 and 88 are segments three and four, and `now` is ignored. The second URL
// has only two segments.
test("finds the webinar's page by the third and fourth segment of the path", () => {
  const address = readJoinAddress("https://s.test/app/live/1007/88/now?seat=1&x=2");
  expect(webinarPathOf(address)).toBe("/learn/live-webinar/1007/88");
  expect(address.query).toBe("seat=1&x=2");
  expect(webinarPathOf(readJoinAddress("https://s.test/live/1007"))).toBeUndefined();
});

// Without encoding, the `&` in the watermark would start another pair. Null arrives as the text
// `null`.
test("encodes the learner's data in the query string of the room's page", () => {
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
