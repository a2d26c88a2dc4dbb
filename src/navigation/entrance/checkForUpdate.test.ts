/*
 * Checks the phone and desktop comparisons against fixed limits. Phone cases write the installed
 * version into the shared configuration; desktop cases fake the shell's global object.
 */
import type { SetAppVersionConfigData } from "@/core/app-state";
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { checkForDesktopAppUpdate, checkForUpdate } from "./checkForUpdate";

beforeEach(() => jest.spyOn(console, "log").mockImplementation());
afterEach(() => jest.restoreAllMocks());

// The last row parses as 3.1, which is below both limits. In the row before it, 3.45 isn't below
// the upper limit 3.45, so the lower limit 3.5 no longer matters.
test.each<[string, number[], boolean, boolean]>([
  ["3.45", [3.4, 3.5], true, false],
  ["3.45", [3.46, 3.5], true, true],
  ["3.45", [0, 0], false, false],
  ["3.45", [3.5, 3.45], false, false],
  ["3.10", [3.2, 3.9], true, true],
])("version %s with the limits %j: update %s, required %s", (version, [min, max], isAvailable, isForced) => {
  const [APP_VERSION, NATIVE_VERSION] = version.split(".");
  replaceConfig({ customerConfig: { ...getCustomerConfig(), APP_VERSION, NATIVE_VERSION } });
  const bounds = { minAndroidVersion: min, maxAndroidVersion: max } as SetAppVersionConfigData;
  expect(checkForUpdate(bounds)).toEqual({
    isAppUpdateAvailable: isAvailable,
    isAppForceUpdateNeeded: isForced,
  });
});

test.each([
  ["isWinApp", async () => "3.2", [true, true]],
  ["isMacApp", async () => "3.2", [true, false]],
  ["isMacApp", async () => Promise.reject(new Error("no host")), [false, false]],
  ["isPhone", async () => "3.2", [false, false]],
])("a desktop app with flag %s has its own limits, case %#", async (flag, getAppVersion, expected) => {
  const page = globalThis as Record<string, unknown>;
  Object.assign(page, { [flag]: true, desktopShell: { getAppVersion } });
  const bounds = { minWindowsVersion: 4, maxWindowsVersion: 5, minMacVersion: 3, maxMacVersion: 5 };
  // The values follow the order in which the properties are written: available, then forced.
  expect(Object.values(await checkForDesktopAppUpdate(bounds as SetAppVersionConfigData))).toEqual(expected);
  // `restoreAllMocks` doesn't remove these globals, so a flag left behind would still be set in
  // the next case.
  delete page[flag];
  delete page.desktopShell;
});
