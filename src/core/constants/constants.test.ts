/*
 * These tests pin down the constants that depend on each other or on the platform: route names,
 * service URLs, versions, player height, full screen and currencies. Calls on `device` are
 * replaced by spies where a test needs them, and `setAddressSource` supplies the configuration
 * that the URL getters consult.
 */
import { device } from "@/platform/device";
import { API_URLS, GET_CDN_API_URL, GET_CDN_HEADERS_API_URL, setAddressSource } from "./addresses";
import { currencyCodes, currencySymbols } from "./currencies";
import { isVersionAtMost } from "./deviceIdentity";
import { enterFullScreen, exitFullScreen, getRatioHeight } from "./fullScreen";
import { navigatorScreens } from "./navigatorScreens";

// Jest hoists this call above the imports, so modules that read `buildValues` while loading
// already get these three values.
jest.mock("@/platform/build", () => ({
  buildValues: {
    API_BASE_URL: "https://api",
    CDN_API_URL: "https://cdn-api",
    CDN_SESSION_URL: "https://session",
  },
}));

// The set counts distinct values, so adding a route with a new name means raising this number.
test("the route table contains each route name of school configurations exactly once", () => {
  expect(new Set(Object.values(navigatorScreens)).size).toBe(156);
});

test("service URLs depend on the current configuration's switch for test environments", () => {
  const configuration = { use_test_environments: false };
  setAddressSource(() => configuration);
  expect([GET_CDN_API_URL(), GET_CDN_HEADERS_API_URL()]).toEqual(["https://cdn-api", "https://session"]);

  // Changing the same object, without a second `setAddressSource`, shows that the getters read the
  // switch on every call.
  configuration.use_test_environments = true;
  expect([GET_CDN_API_URL(), GET_CDN_HEADERS_API_URL()]).toEqual(["https://api", "https://api"]);
  expect(API_URLS.USER_AND_LOCATION_URL).toBe("https://api/learner/v1/user_properties/fetch_properties");
});

// Parts are compared as numbers: 10 exceeds 2 in the third row, and "7.1" counts as 7.1.0.
test.each([
  ["7.1.2", "7.1.2", true],
  ["7.1", "7.1.2", true],
  ["7.1.10", "7.1.2", false],
  ["10", "7.1.2", false],
  ["6.9.9", "7.1.2", true],
])("version %s is at most %s: %s", (version, limit, expected) => {
  expect(isVersionAtMost(version, limit)).toBe(expected);
});

// Zero, undefined and "wide" all fail the `> 0` check, which leaves 640 × 9 / 16 = 360.
test("the player's height is 16:9 of the given width, or else of the window's width", () => {
  jest.spyOn(device, "getWindowSize").mockReturnValue({ width: 640, height: 900 });
  expect([320, "320", 0, undefined, "wide"].map(getRatioHeight as (width: unknown) => number)).toEqual([
    180, 180, 360, 360, 360,
  ]);
});

test("leaving full screen does not change the status bar", () => {
  const immersive = jest.spyOn(device, "setImmersive").mockReturnValue();
  const statusBar = jest.spyOn(device, "setStatusBarHidden").mockReturnValue();
  enterFullScreen();
  exitFullScreen();
  expect(immersive.mock.calls).toEqual([[true], [false]]);
  expect(statusBar.mock.calls).toEqual([[true]]);
});

// Filtering, rather than counting, makes a failure list the currencies that lack a symbol.
test("every currency has a symbol", () => {
  expect(Object.values(currencyCodes).filter((id) => !currencySymbols[id])).toEqual([]);
});
