/*
 * Tests the fetching of version limits in an opened app with prepared answers for each path. Time
 * is faked, so fetches that depend on the clock run when a test advances it.
 */
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { navigated } from "@/core/constants/testing/told";
import { storage } from "@/core/storage";
import { openApp, seconds } from "./testing/openApp";

const VERSIONS = "/app_versions/7";
/**
 * In seconds, hence the factor 1000 where it meets the system time.
 */
const DAY = 86_400;

beforeEach(() => {
  storage.clearAll();
  replaceConfig({ customerConfig: { ...getCustomerConfig(), SCHOOL_ID: 7 } });
  for (const name of ["log", "info", "warn"] as const) jest.spyOn(console, name).mockImplementation();
  jest.useFakeTimers({ now: Date.now() });
});
afterEach(() => jest.clearAllTimers());

test("version limits are fetched at each start, and again after a day when the connection is good", async () => {
  // The limits arrive as a number and as text, and `app_config` is broken JSON. The limits must
  // still be applied, with null for the unreadable part.
  const app = openApp({ [VERSIONS]: { android_min_version: 4.1, ios_max_version: "5", app_config: "{" } });
  Object.assign(app.facts, { isGood: false });
  expect(app.store.selectAppConfigData().appVersionConfig.maxAndroidVersion).toBe(0);
  await seconds(1);
  expect(app.store.selectAppConfigData()).toMatchObject({
    appVersionConfig: { minAndroidVersion: 4.1, maxAndroidVersion: 0, maxIosVersion: 5 },
    appConfigData: null,
  });

  // Stops 60 seconds short of a day. The next 120 seconds cross that limit, yet the bad connection
  // holds the second fetch back.
  jest.setSystemTime(Date.now() + (DAY - 60) * 1000);
  await seconds(120);
  expect(app.requestsTo(VERSIONS)).toBe(1);
  Object.assign(app.facts, { isGood: true });
  await seconds(20);
  expect(app.requestsTo(VERSIONS)).toBe(2);
});

test("version limits of the previous institute are ignored, even if they arrive late", async () => {
  const bounds = (android_max_version: number) => ({ android_max_version });
  const app = openApp({ "/app_versions/7": bounds(9), "/app_versions/8": bounds(4) });
  const highest = () => app.store.selectAppConfigData().appVersionConfig.maxAndroidVersion;
  const chooseInstitute = (SCHOOL_ID: number) => {
    replaceConfig({ customerConfig: { ...getCustomerConfig(), SCHOOL_ID } });
    app.store.dispatch(navigated("pellumoStartUpScreen"));
  };
  await seconds(1);
  expect(highest()).toBe(9);
  // This request is sent for school 7 and awaited only after the switch to 8, so its limit of 9
  // must not appear.
  const late = app.store.doFetchVersionData();
  chooseInstitute(8);
  await late;
  expect(highest()).toBe(0);
  await seconds(1);
  expect(highest()).toBe(4);
});
