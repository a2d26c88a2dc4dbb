/*
 * Checks both directions of the bridge between the app and its web pages, and the addresses that
 * the pages are opened with. The school's address is put into the shared configuration once,
 * before the tests run, because the functions under test read it from there. Messages go in as
 * JSON text, and the generated scripts are executed against a fake window.
 */
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { getWebViewAddress, setExtraParamsForNativeWebView } from "./pageAddress";
import { generateWebViewMessage, readPageMessage } from "./pageMessages";

const SCHOOL = "https://school.test/web";
const PAGE = `${SCHOOL}/tests/1?mode=2`;
// Has to run before the first test, since `isSchoolPage` compares each URL with this `WEB_URL`.
// The spread keeps the other configuration values.
replaceConfig({ customerConfig: { ...getCustomerConfig(), WEB_URL: SCHOOL } });

const read = (message: unknown, pageUrl = PAGE) =>
  readPageMessage({ text: JSON.stringify(message), pageUrl });

test.each([
  ["a page of the school's website", PAGE, true],
  ["the same address as a parameter elsewhere", `https://other.test/?u=${SCHOOL}`, false],
  ["a host that starts with the school's host", "https://school.test.other.test/web", false],
  ["a neighbouring path", "https://school.test/website", false],
  ["a page without a URL", "", false],
])("messages from %s (%s) are accepted: %s", (_, pageUrl, isHeard) => {
  expect(read({ event: "onGoBackCalled" }, pageUrl) !== undefined).toBe(isHeard);
});

test("a message without data gets empty values, and an invalid one is ignored", () => {
  expect(read({ event: "onGoBackCalled" })).toEqual({ event: "onGoBackCalled", data: {}, params: {} });
  expect(read({ event: "onCopyToClipboard", data: null })?.data).toEqual({});
  // Empty text is parsed as "{}". `toEqual` ignores members that are undefined, so `event` can be
  // left out here.
  expect(readPageMessage({ text: "", pageUrl: PAGE })).toEqual({ data: {}, params: {} });
  // The first three texts are valid JSON but not records; the last one makes `JSON.parse` throw.
  // Both ways end in undefined.
  for (const text of ["null", "[]", "3", "{"])
    expect(readPageMessage({ text, pageUrl: PAGE })).toBeUndefined();
});

test("a page can only open routes that the app has", () => {
  const go = (navigatorScreen: unknown) => read({ event: "navigate", data: { navigatorScreen } });
  expect(go("fastCheckout")?.data.navigatorScreen).toBe("fastCheckout");
  // "toString" exists on every ordinary object, so it would pass if the routes were looked up as
  // object keys instead of in a set.
  for (const screen of ["nowhere", "toString", undefined]) expect(go(screen)).toBeUndefined();
});

test("an event of the app reaches the page with unchanged values", () => {
  const dispatchEvent = jest.fn();
  const Event = jest.fn((name, options) => ({ name, ...options }));
  // Passes the fakes as parameters named `window` and `CustomEvent`, so the script runs without a
  // browser.
  const run = (script: string) => new Function("window", "CustomEvent", script)({ dispatchEvent }, Event);
  run(generateWebViewMessage({ eventType: "onAppWentBackground", data: { text: "\"'\u2028" } }));
  run(generateWebViewMessage());
  const heard = dispatchEvent.mock.calls.map(([event]) => event);
  const detail = { eventType: "onAppWentBackground", data: { text: "\"'\u2028" } };
  expect(heard[0]).toEqual({ name: "tavor_web_view_bridge", bubbles: true, detail });
  expect(heard[1].detail).toEqual({});
});

const APP = "&isUserAccessedFromNativeApp=true&deviceType=1";

test("special characters in a learner's data can't add URL parameters", () => {
  // 0 and "" are falsy, so `mobileNumber` and `profilePic` are left out, while the text "0" is
  // kept as `userId`.
  const whole = setExtraParamsForNativeWebView("a=1", "a+b@x.y", 0, "A&authToken=x", "", "t", "0", 7, true);
  const values = "&userEmail=a%2Bb%40x.y&userName=A%26authToken%3Dx&authToken=t&userId=0&segmentId=7";
  expect(whole).toBe(`a=1${values}&isDarkMode=true${APP}`);
  expect(setExtraParamsForNativeWebView("")).toBe(`&isDarkMode=false${APP}`);
});

test("only the school's pages get the sign-in token", () => {
  const learner = { authToken: "t", userId: 3 };
  const query = `userId=3&isDarkMode=false${APP}`;
  // The query starts empty, so this also shows that no "&" follows the "?".
  expect(getWebViewAddress(SCHOOL, "", learner)).toBe(`${SCHOOL}?authToken=t&${query}`);
  expect(getWebViewAddress("https://other.test/", "", learner)).toBe(`https://other.test/?${query}`);
});
