/*
 * Checks how build values, school data and the viewer's currency combine into the current
 * configuration, and what is stored for later starts. The configuration is held in module
 * variables, so each test loads fresh modules through `startApp`. Within a test the order of calls
 * matters, because each setter builds on the state that the previous one left.
 */
import type { SchoolConfiguration, SchoolData } from ".";

const build = { SCHOOL_ID: "7", NAME: "Build school", CURRENCY: "2", IS_PELLUMO_APP: "false" };

/** Loads the configuration module as at an app start, with these build values and this operating system. */
function startApp(values: Record<string, string> = {}, isIos = false): typeof import(".") {
  // Without this, `require` would return the cached modules, with the records, storage key and
  // viewer currency of the previous test.
  jest.resetModules();
  // Unlike `jest.mock`, `doMock` isn't hoisted, so the factory can use the arguments of
  // `startApp`.
  jest.doMock("@/platform/build", () => ({
    ...jest.requireActual("@/platform/build"),
    buildValues: { ...build, ...values },
  }));
  const { device } = jest.requireActual("@/platform/device");
  jest.doMock("@/platform/device", () => ({ device: { ...device, isIos } }));
  // Has to follow both mocks, because the first records are computed from the build values and
  // `isIos` while the modules load.
  return require(".");
}

/**
 * The default school id 7 equals the build's, so applying or storing this configuration keeps the
 * storage key.
 */
const configurationOf = (school: Partial<SchoolData>, lastUpdatedVersion = 1) =>
  ({
    schoolData: { school_id: 7, ...school },
    mobileTemplateConfig: { lastUpdatedVersion },
  }) as SchoolConfiguration;

beforeEach(() => jest.spyOn(console, "log").mockImplementation());

test("school data is added to the build's values, and the build's logo is kept", () => {
  const app = startApp({ SCHOOL_LOGO: "build.png" });
  const before = app.getCustomerConfig();
  app.setSchoolConfigData(configurationOf({ school_name: "Server", school_logo: "new.png", currency: 32 }));
  expect(app.getCustomerConfig()).toMatchObject({
    SCHOOL_ID: 7,
    NAME: "Build school",
    school_name: "Server",
    CURRENCY: 32,
    SCHOOL_LOGO: "build.png",
    PAYMENT_TYPE: 1,
    mobileTemplateConfig: { lastUpdatedVersion: 1 },
  });
  expect(app.getSchoolConfig()).toMatchObject({ school_name: "Server", PAYMENT_TYPE: 1 });
  // The object read earlier is unchanged, which shows that applying a configuration replaces the
  // record instead of editing it.
  expect(before).not.toHaveProperty("school_name");
});

test("the currency is taken from the viewer's location, then from the school, then from the build", () => {
  const app = startApp();
  const currency = () => app.getCustomerConfig().CURRENCY;
  app.setSchoolConfigData(configurationOf({}));
  // Still a string, because a currency from the build isn't converted to a number.
  expect(currency()).toBe("2");
  app.setSchoolConfigData(configurationOf({ currency: 1 }));
  expect(currency()).toBe(1);
  app.setCurrency(32);
  // An undefined currency is ignored, so 32 stays and wins over the school's 1 in the next call.
  app.setCurrency(undefined);
  app.setSchoolConfigData(configurationOf({ currency: 1 }));
  expect(currency()).toBe(32);
});

test("without a logo in the build, the school's logo of the first configuration is used", () => {
  const app = startApp();
  app.setSchoolConfigData(configurationOf({ school_logo: "new.png" }));
  expect(app.getCustomerConfig().SCHOOL_LOGO).toBe("new.png");
});

test("on iOS learners pay through the phone's store and sign in before buying", () => {
  const app = startApp({}, true);
  // These values already hold before any school data is applied.
  expect(app.getCustomerConfig()).toMatchObject({ PAYMENT_TYPE: 0, has_managed_app: true });
  app.setSchoolConfigData(configurationOf({ has_managed_app: false }));
  expect(app.getCustomerConfig()).toMatchObject({
    PAYMENT_TYPE: 0,
    has_managed_app: true,
    mandatory_signIn_required_before_buying: true,
  });
});

test("major changes are found by comparing with the stored configuration", async () => {
  const app = startApp();
  const next = configurationOf({ pricing_model: "combined_type", segment_enabled: false });
  const unchanged = { pricingModelChanged: false, themeConfigChanged: false, isSegmentConfigChanged: false };
  // Nothing has been stored yet, so there is nothing to compare with and no change is reported.
  expect(await app.getIsMajorConfigChanged(next)).toEqual(unchanged);
  // The fetch time 5 only has to differ from 0, which would mark the configuration as part of the
  // build.
  app.setSchoolDataToPersist(configurationOf({ pricing_model: "combined_type" }), 5);
  expect(app.getSchoolCOnfigDataPersistKey()).toBe("schoolConfigData:Schoolconfig:7");
  expect(await app.getSchoolDataFromPersist()).toMatchObject({ lastFetchTime: 5 });
  // The stored configuration has no `segment_enabled`, which counts as null and so differs from
  // false.
  expect(await app.getIsMajorConfigChanged(next)).toEqual({ ...unchanged, isSegmentConfigChanged: true });
  const ofTheBuild = configurationOf({ pricing_model: "subscription_type", segment_enabled: true }, 9);
  // With fetch time 0 the stored configuration is ignored, although all three settings differ from
  // `next`.
  app.setSchoolDataToPersist(ofTheBuild, 0);
  expect(await app.getIsMajorConfigChanged(next)).toEqual(unchanged);
  app.setSchoolDataToPersist(configurationOf({ pricing_model: "combined_type" }), 5);
  // The pricing model and the version (1 to 2) differ. `segment_enabled` is missing on both sides,
  // so it counts as unchanged.
  const newTheme = configurationOf({ pricing_model: "one_time_payment" }, 2);
  expect(await app.getIsMajorConfigChanged(newTheme)).toEqual({
    pricingModelChanged: true,
    themeConfigChanged: true,
    isSegmentConfigChanged: false,
  });
});

test("the multi-institute app uses the chosen institute's values until the learner leaves it", () => {
  const app = startApp({ IS_PELLUMO_APP: "true" });
  expect(app.getPersistedPellumoInstituteId()).toBeNull();
  const institute = configurationOf({ school_id: 12, school_name: "Institute", currency: 32 });
  app.setSchoolConfigData(institute);
  // Applying alone doesn't save the choice; this call stores the institute id that is read back
  // below.
  app.setSchoolDataToPersist(institute);
  expect(app.getCustomerConfig()).toMatchObject({ SCHOOL_ID: 12, NAME: "Institute", CURRENCY: 32 });
  expect(app.getSchoolCOnfigDataPersistKey()).toBe("schoolConfigData:Schoolconfig:12");
  expect(app.getPersistedPellumoInstituteId()).toBe(12);
  app.setConfigToDefault();
  expect(app.getCustomerConfig()).toMatchObject({ SCHOOL_ID: "7", NAME: "Build school" });
  expect(app.getCustomerConfig()).not.toHaveProperty("school_id");
  expect(app.getSchoolConfig()).toEqual({});
  // `IS_PELLUMO_APP` is a build value and survives the reset, so passing an id still switches the
  // storage key.
  expect(app.getSchoolCOnfigDataPersistKey(34)).toBe("schoolConfigData:Schoolconfig:34");
});

test("the colour mode is stored", async () => {
  const app = startApp();
  app.setColorModeToPersist(true);
  expect(await app.getColorModeFromPersist()).toEqual({ isDarkMode: true });
});
