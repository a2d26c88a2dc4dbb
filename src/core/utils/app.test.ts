/*
 * Checks the version text, currency symbol, colour conversion and app mode functions against a
 * configuration that the tests change. configure() merges members into the current one, so values
 * set by an earlier test stay in force until they are overridden.
 */
import { type CustomerConfig, getCustomerConfig, replaceConfig } from "@/core/config-state";
import {
  checkOSPellumoSupport,
  convertHexToRGBA,
  getAppDisplayVersion,
  getLocalisedCurrency,
  getVideoQualitySelectorText,
  isPellumoInAppMode,
  isWebPlatformBasedApp,
} from ".";

const configure = (members: Partial<CustomerConfig>) =>
  replaceConfig({ customerConfig: { ...getCustomerConfig(), ...members } });

test("the version text contains all of its parts", () => {
  configure({ APP_VERSION: "4", NATIVE_VERSION: "12", SCHOOL_ID: 7, TIME_STAMP: "99" });
  globalThis.otaUpdateDetails = { label: "v3" };
  expect(getAppDisplayVersion()).toBe("4.12.7-v3-99");
  // An empty version falls back to "3" and a missing time stamp to "0"; without an update label,
  // two hyphens are adjacent.
  configure({ APP_VERSION: "", TIME_STAMP: undefined });
  globalThis.otaUpdateDetails = "";
  expect(getAppDisplayVersion()).toBe("3.12.7--0");
});

test.each([
  [32, "€"],
  ["46", "₦"],
  [6, "₹"],
  [undefined, "₹"],
])("currency %s", (CURRENCY, symbol) => {
  configure({ CURRENCY });
  expect(getLocalisedCurrency()).toBe(symbol);
});

test("converts colours and returns the quality labels", () => {
  configure({ primaryColor: "#102030" });
  // The pairs 1e, 88 and e5 are 30, 136 and 229.
  expect(convertHexToRGBA("#1e88e5", 80)).toBe("rgba(30, 136, 229, 0.8)");
  expect(convertHexToRGBA("#fff", 7)).toBe("rgba(255, 255, 255, 0.07)");
  expect(convertHexToRGBA("", 100)).toBe("rgba(16, 32, 48, 1)");
  expect([0, 4].map(getVideoQualitySelectorText)).toEqual(["Best", "auto"]);
});

test("only the multi-institute app checks whether an institute allows it", () => {
  configure({ IS_PELLUMO_APP: false, is_pellumo_android_enabled: 1 });
  expect(checkOSPellumoSupport({ is_pellumo_android_enabled: true })).toBe(false);
  configure({ IS_PELLUMO_APP: true });
  // Without an argument, the configuration's own Android flag from above applies. An institute's
  // settings replace it completely, so their missing Android flag counts as false.
  expect([checkOSPellumoSupport(), checkOSPellumoSupport({ is_pellumo_ios_enabled: true })]).toEqual([
    true,
    false,
  ]);
  configure({ SCHOOL_ID: 0, PAYMENT_TYPE: 1 });
  expect(isPellumoInAppMode()).toBe(false);
  expect(isWebPlatformBasedApp).toBe(false);
});
