import { type SetAppVersionConfigData, userLoginStatus } from "@/core/app-state";
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { fetchStatus } from "@/core/constants";
import type { AlertButton, alerts } from "@/platform/alerts";
import type { links } from "@/platform/links";
import { fakeStore } from "../../shell/testing/fakeStore";

const { LOGGED_IN_VERIFIED, NOT_LOGGED_IN } = userLoginStatus;
const COURSE = "https://school.test/learn/course-a";
const segments = {
  segment_enabled: true,
  learner_segment: '{"allow_learner_selection":true}',
};

interface Facts {
  isLoggedIn?: boolean;
  isLocked?: boolean;
  isProfilePending?: boolean;
  isSegmentPending?: boolean;
  segment?: number;
  /** Bounds of the supported versions, once they are known. */
  versions?: [lowest: number, highest: number];
}

/** The start-up routing of a fresh process, with a navigator that only notes which screen is in front. */
async function startApp(facts: Facts, school: object = {}, launchLink: string | null = null) {
  jest.resetModules();
  const { replaceConfig: replaceFresh, getCustomerConfig: config } =
    require("@/core/config-state") as typeof import("@/core/config-state");
  replaceFresh({ customerConfig: { ...config(), APP_VERSION: "3", NATIVE_VERSION: "45", ...school } });
  const freshLinks = (require("@/platform/links") as { links: typeof links }).links;
  let follow: (url: string) => void = () => undefined;
  jest.spyOn(freshLinks, "getLaunchUrl").mockResolvedValue(launchLink);
  jest.spyOn(freshLinks, "subscribe").mockImplementation((listener) => {
    follow = listener;
    return () => undefined;
  });
  const shown: AlertButton[][] = [];
  jest
    .spyOn((require("@/platform/alerts") as { alerts: typeof alerts }).alerts, "alert")
    .mockImplementation((_, __, buttons = []) => void shown.push(buttons));

  const { navigationDeepLinkUrl, setTopLevelNavigator } =
    require("@/navigation") as typeof import("@/navigation");
  const opened: string[] = [];
  const front = { name: "store", params: {} as Record<string, unknown> };
  setTopLevelNavigator({
    isReady: () => true,
    getRootState: () => ({ routes: [front] }),
    getCurrentRoute: () => front,
    dispatch: ({ payload }: { payload: typeof front }) => {
      Object.assign(front, payload);
      opened.push(payload.name);
    },
  } as never);

  const store = () =>
    fakeStore({
      selectSharedIsUserLoggedIn: () => Boolean(facts.isLoggedIn),
      selectSharedIsSchoolLocked: () => Boolean(facts.isLocked),
      selectSharedIsProfileBuildPending: () => Boolean(facts.isProfilePending),
      selectSegmentSelectionPending: () => Boolean(facts.isSegmentPending),
      selectUserLoginStatus: () => (facts.isLoggedIn ? LOGGED_IN_VERIFIED : NOT_LOGGED_IN),
      selectUserSegmentId: () => facts.segment ?? null,
      selectAppConfigData: () => ({
        fetchStatus: facts.versions ? fetchStatus.SUCCESS : fetchStatus.IN_PROGRESS,
        appVersionConfig: {
          minAndroidVersion: facts.versions?.[0],
          maxAndroidVersion: facts.versions?.[1],
        },
      }),
    });
  const { navigateToInitialScreens } =
    require("./navigateToInitialScreens") as typeof import("./navigateToInitialScreens");
  const { checkDeepLinkAndNavigate } = require("./launchLinks") as typeof import("./launchLinks");
  const route = () => navigateToInitialScreens(store());
  await route();
  return {
    opened,
    front,
    alerts: shown,
    pendingLink: navigationDeepLinkUrl,
    route,
    follow: (url: string) => follow(url),
    comeBack: () => checkDeepLinkAndNavigate(store().selectSharedIsUserLoggedIn),
  };
}

beforeEach(() => jest.spyOn(console, "log").mockImplementation());
afterEach(() => jest.restoreAllMocks());

test.each<[string, number[], boolean, boolean]>([
  ["3.45", [3.4, 3.5], true, false],
  ["3.45", [3.46, 3.5], true, true],
  ["3.45", [0, 0], false, false],
  ["3.45", [3.5, 3.45], false, false],
  ["3.10", [3.2, 3.9], true, true],
])("version %s with the bounds %j: update %s, forced %s", (version, [min, max], isAvailable, isForced) => {
  const [APP_VERSION, NATIVE_VERSION] = version.split(".");
  replaceConfig({ customerConfig: { ...getCustomerConfig(), APP_VERSION, NATIVE_VERSION } });
  const { checkForUpdate } = require("./checkForUpdate") as typeof import("./checkForUpdate");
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
])("a desktop shell with the flag %s, case %#, has its own bounds", async (flag, getAppVersion, expected) => {
  const page = globalThis as Record<string, unknown>;
  Object.assign(page, { [flag]: true, desktopShell: { getAppVersion } });
  const { checkForDesktopAppUpdate } = require("./checkForUpdate") as typeof import("./checkForUpdate");
  const bounds = { minWindowsVersion: 4, maxWindowsVersion: 5, minMacVersion: 3, maxMacVersion: 5 };
  expect(Object.values(await checkForDesktopAppUpdate(bounds as SetAppVersionConfigData))).toEqual(expected);
  delete page[flag];
  delete page.desktopShell;
});

test.each<[string, Facts, object, string[]]>([
  ["nothing to do", { isLoggedIn: true }, {}, []],
  [
    "a locked school and an old app",
    { isLoggedIn: true, isLocked: true, versions: [4, 5] },
    {},
    ["appUpdate"],
  ],
  ["a locked school", { isLoggedIn: true, isLocked: true, isProfilePending: true }, {}, ["schoolLocked"]],
  [
    "an unfinished profile and no segment",
    { isLoggedIn: true, isProfilePending: true, isSegmentPending: true },
    segments,
    ["profileBuilder"],
  ],
  ["a visitor without a segment", {}, segments, ["segment"]],
  ["a visitor with a segment", { segment: 3 }, segments, []],
  ["segment settings that can't be read", {}, { ...segments, learner_segment: "{" }, []],
  ["mandatory sign-in", { versions: [4, 5] }, { ...segments, is_mandatory_signin: true }, []],
])("the start with %s opens the right screen, once", async (_, facts, school, expected) => {
  const app = await startApp(facts, school);
  await app.route();
  expect(app.opened).toEqual(expected);
});

test("the launch link opens once, and coming back does not open it again", async () => {
  const app = await startApp({ isLoggedIn: true }, {}, COURSE);
  expect(app.front).toMatchObject({ name: "deeplinkPush", params: { navigateUrl: COURSE } });
  await app.comeBack();
  await app.route();
  expect(app.opened).toEqual(["deeplinkPush"]);
  app.follow(`${COURSE}?again`);
  expect(app.front.params.navigateUrl).toBe(`${COURSE}?again`);
});

test("a link waits for sign-in where that is mandatory", async () => {
  const facts: Facts = {};
  const app = await startApp(facts, { is_mandatory_signin: true }, COURSE);
  await app.comeBack();
  expect(app.opened).toEqual([]);
  facts.isLoggedIn = true;
  await app.route();
  expect(app.opened).toEqual(["deeplinkPush"]);
});

test("a link is not lost behind the choice of a segment", async () => {
  const facts: Facts = {};
  const app = await startApp(facts, segments, COURSE);
  expect(app.opened).toEqual(["segment"]);
  facts.segment = 3;
  await app.route();
  expect(app.front).toMatchObject({ name: "deeplinkPush", params: { navigateUrl: COURSE } });
  expect(app.pendingLink.current).toBeNull();
});

test("an update that can wait is offered once at a time, and the way goes on after the answer", async () => {
  const app = await startApp({ isLoggedIn: true, isProfilePending: true, versions: [3, 4] });
  await app.route();
  expect(app.alerts).toHaveLength(1);
  expect(app.opened).toEqual([]);
  const [[update, cancel]] = app.alerts;
  expect([update.text, cancel.text]).toEqual(["Update", "Cancel"]);
  cancel.onPress?.();
  expect(app.opened).toEqual(["profileBuilder"]);
});
