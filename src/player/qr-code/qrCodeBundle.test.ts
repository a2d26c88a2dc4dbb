/*
 * Tests the way of a QR code from the scanned text to the stored content. The first group calls
 * the parser directly, and the others run the bundle in a store whose server replies come from a
 * function. They cover the start position, the request path, failures and the reuse of cached
 * content.
 */
import { fetchStatus, notifications } from "@/core/constants";
import { openCourses, settle } from "@/courses/testing/openCourses";
import { loadPageTexts } from "@/i18n";
import { qrCodeBundle } from "./qrCodeBundle";
import { readQrAnswer } from "./readAnswer";
import { openCode } from "./scan/useScannedCode";

beforeAll(loadPageTexts);

/**
 * Fern.mp4 occurs twice, at indexes 1 and 3, to show which duplicate is chosen.
 */
const slides = ["Elm.png", "Fern.mp4", "Moss.pdf", "Fern.mp4"].map((src) => ({ src }));
const answer = { src_type: 5, content_id: 88, slide_info: JSON.stringify(slides) } as const;
const open = (reply: (url: string) => unknown) => openCourses([qrCodeBundle], reply);

// A known name wins over the number, even at index 0, and the last duplicate counts. Oak.png is
// unknown, so slide_no 3 gives index 2, and without a number the content starts at 0.
test.each([
  [{ slide_name: "Fern.mp4", slide_no: 1 }, 3, 0],
  [{ slide_name: "Elm.png", slide_no: 3 }, 0, 0],
  [{ slide_name: "Oak.png", slide_no: 3, time_config: 120 }, 2, 120],
  [{ slide_name: "Oak.png" }, 0, 0],
  [undefined, 0, 0],
])("starts the content for %j at slide %i, second %i", (start, slide, seconds) => {
  const read = readQrAnswer({ ...answer, url_info: start && JSON.stringify(start) }, 7);
  expect(read).toMatchObject({ initialSlideNum: slide, initialTimeStamp: seconds });
  expect(read.slideData.slideIds).toEqual([0, 1, 2, 3]);
});

// An undefined path means that no request may be sent and that the status must be FAILED.
test.each([
  ["abc?x=1#y", "abc%3Fx%3D1%23y"],
  ["moss/1", "moss/1"],
  ["https://a.example/é", "https%3A//a.example/%C3%A9"],
  ["../../v4/logout", undefined],
])("keeps the scanned text %s within the API path for QR codes", async (code, path) => {
  const { store, sent } = open(() => answer);
  await store.doFetchQrCodeDetails(code);
  expect(sent.map(({ url }) => url.split("/learner/v5/qr_codes/")[1])).toEqual(path ? [path] : []);
  const { SUCCESS, FAILED } = fetchStatus;
  expect(store.selectCurrentAccessingQrFetchStatus()).toBe(path ? SUCCESS : FAILED);
});

test("treats an invalid response as a failure, and keeps the other QR codes", async () => {
  jest.spyOn(console, "error").mockImplementation();
  // The request itself succeeds here. Only the cut-off JSON makes it fail.
  const { store } = open((url) => (url.endsWith("broken") ? { ...answer, slide_info: '[{"src":' } : answer));
  await store.doFetchQrCodeDetails("whole");
  await store.doFetchQrCodeDetails("broken");
  expect(store.selectCurrentAccessingQrFetchStatus()).toBe(fetchStatus.FAILED);
  expect(store.selectCurrentAccessingQrError()).toEqual({ errorCode: 601, errorMessage: "" });
  store.doSetCurrentAccessingQrCode("whole");
  expect(store.selectCurrentAccessingQrDetails()?.qrContentId).toBe(88);
  // Plain objects inherit a property named `constructor`, so a lookup without the own-property
  // check would return a function instead of null.
  store.doSetCurrentAccessingQrCode("constructor");
  expect(store.selectCurrentAccessingQrDetails()).toBeNull();
  store.dispatch({ type: notifications.CLEAR_CACHE });
  expect(store.selectQrBundleData()).toEqual({ qrDetails: {}, currentAccessingQrCode: null });
});

test("fetches a QR code again if its URLs may have expired or its request has failed", async () => {
  let isRefused = true;
  const { store, sent } = open(() => {
    if (isRefused) throw "busy";
    return answer;
  });
  const minute = 60_000;
  // Opens the same code at a simulated time and returns the number of requests sent so far. The
  // stored fetch time still comes from the real clock.
  const scan = async (minutes: number) => {
    openCode(store, "leaf", Date.now() + minutes * minute);
    await settle();
    return sent.length;
  };
  expect(await scan(0)).toBe(1);
  isRefused = false;
  expect(await scan(0)).toBe(2);
  // Content that is 10 minutes old is reused. At 20 minutes it is past the limit of 900,000 ms, or
  // 15 minutes, and is fetched again.
  expect([await scan(10), await scan(20)]).toEqual([2, 3]);
  // Only the first call sends a request: leaf is cached, and moss is still in progress when it is
  // opened again.
  openCode(store, "moss", Date.now());
  openCode(store, "leaf", Date.now());
  openCode(store, "moss", Date.now());
  expect(store.selectCurrentAccessingQrCode()).toBe("moss");
  expect(sent).toHaveLength(4);
});
