/*
 * Tests the routing at start-up with a fake navigator, a fake learner store, and mocked links and
 * alerts. `startApp` loads fresh modules, runs the first routing and returns handles to the
 * result. A test then changes the learner's facts, follows a link or returns to the app, and
 * checks which screens were opened.
 */
import { fakeNavigator } from "@/navigation/testing/fakeNavigator";
import { type Facts, learnerStore } from "@/navigation/testing/learnerStore";
import type { AlertButton, alerts } from "@/platform/alerts";
import type { links } from "@/platform/links";

const COURSE = "https://school.test/learn/course-a";
/**
 * Settings that let a visitor choose a segment. `learner_segment` is JSON text, because the
 * routing code parses it itself.
 */
const segments = {
  segment_enabled: true,
  learner_segment: '{"allow_learner_selection":true}',
};

/** Starts the app's routing as in a new process, with a fake navigator that only records the visible screen. */
async function startApp(facts: Facts, school: object = {}, launchLink: string | null = null) {
  // The routing keeps state in module variables, such as `stopListening` and `isShown`. The
  // modules are therefore loaded with `require` after this reset; a top-level import would bring
  // in an instance from before it.
  jest.resetModules();
  const { replaceConfig: replaceFresh, getCustomerConfig: config } =
    require("@/core/config-state") as typeof import("@/core/config-state");
  // The installed version becomes 3.45, which is below the range [4, 5] and inside [3, 4], the two
  // used in the tests. `school` comes last, so a test can override any setting.
  replaceFresh({ customerConfig: { ...config(), APP_VERSION: "3", NATIVE_VERSION: "45", ...school } });
  const freshLinks = (require("@/platform/links") as { links: typeof links }).links;
  let follow: (url: string) => void = () => undefined;
  let latest = launchLink;
  // Reads `latest` at each call, so that `follow` can change the launch link later.
  jest.spyOn(freshLinks, "getLaunchUrl").mockImplementation(async () => latest);
  jest.spyOn(freshLinks, "subscribe").mockImplementation((listener) => {
    follow = listener;
    return () => undefined;
  });
  const shown: AlertButton[][] = [];
  // Records the buttons instead of showing an alert. The response stays open until a test calls
  // `onPress`.
  jest
    .spyOn((require("@/platform/alerts") as { alerts: typeof alerts }).alerts, "alert")
    .mockImplementation((_, __, buttons = []) => void shown.push(buttons));

  const navigation = require("@/navigation") as typeof import("@/navigation");
  const { initialRouteToNavigate } = navigation.getNavigationConfigs(facts.isLoggedIn).dashboard;
  const { container, front, moves } = fakeNavigator(initialRouteToNavigate.routeName);
  navigation.setTopLevelNavigator(container);
  const store = learnerStore(facts);
  // This must come before the first routing, which calls `entrance()` for the launch link.
  navigation.openEntrance(store);
  const { navigateToInitialScreens } =
    require("./navigateToInitialScreens") as typeof import("./navigateToInitialScreens");
  const { checkDeepLinkAndNavigate } = require("./launchLinks") as typeof import("./launchLinks");
  const route = () => navigateToInitialScreens(store);
  await route();
  return {
    ...navigation,
    opened: moves,
    front,
    alerts: shown,
    route,
    /** Opens a link. After this, the simulated system also returns the link as the launch link. */
    follow: (url: string) => {
      latest = url;
      follow(url);
    },
    comeBack: checkDeepLinkAndNavigate,
  };
}

beforeEach(() => jest.spyOn(console, "log").mockImplementation());
afterEach(() => jest.restoreAllMocks());

// A row holds the title, the learner's facts, the school's settings and the screens expected. The
// rows also fix the priority: a forced update comes before a locked school, that before the
// profile, and the profile before the segment.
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
])("a start with %s opens the right screen once", async (_, facts, school, expected) => {
  const app = await startApp(facts, school);
  // `startApp` has already routed once. A second run with the same facts must not open the screen
  // again.
  await app.route();
  expect(app.opened).toEqual(expected);
});

test("the launch link opens once, and not again when the app returns to the front", async () => {
  const app = await startApp({ isLoggedIn: true }, {}, COURSE);
  expect(app.front).toMatchObject({ name: "deeplinkPush", params: { navigateUrl: COURSE } });
  // The mocked system still returns the same launch link here, so only the app's memory of opened
  // links prevents a repeat.
  await app.comeBack();
  await app.route();
  expect(app.opened).toEqual(["deeplinkPush"]);
  app.follow(`${COURSE}?again`);
  expect(app.front.params?.navigateUrl).toBe(`${COURSE}?again`);
  // The followed link is now the launch link too, but the listener has noted it, so the count
  // stays at two.
  await app.comeBack();
  expect(app.opened).toEqual(["deeplinkPush", "deeplinkPush"]);
});

test("a link opens again if it is pressed again after leaving the app", async () => {
  const app = await startApp({ isLoggedIn: true }, {}, COURSE);
  // Without this call the link would still count as opened, as in the test above.
  app.entrance().forgetOpening();
  await app.comeBack();
  expect(app.opened).toEqual(["deeplinkPush", "deeplinkPush"]);
});

test("if sign-in is mandatory, a link opens after it", async () => {
  // The store keeps using this object, so changing it later acts as a change of the learner's
  // status.
  const facts: Facts = {};
  const app = await startApp(facts, { is_mandatory_signin: true }, COURSE);
  await app.comeBack();
  expect(app.opened).toEqual([]);
  facts.isLoggedIn = true;
  // Routing alone doesn't release the link after sign-in; it waits for the `leadOn` call below.
  await app.route();
  expect(app.opened).toEqual([]);
  // The sign-in screen makes this call when the learner has signed in.
  app.leadOn("dashboardRoot");
  expect(app.opened).toEqual(["deeplinkPush"]);
});

test("a link opens after the learner has chosen a segment", async () => {
  const facts: Facts = {};
  const app = await startApp(facts, segments, COURSE);
  expect(app.opened).toEqual(["segment"]);
  facts.segment = 3;
  await app.route();
  expect(app.front).toMatchObject({ name: "deeplinkPush", params: { navigateUrl: COURSE } });
  // The link was handed over when it opened, so none is left waiting to open a second time.
  expect(app.entrance().getWaitingLink()).toBeNull();
});

test("an optional update is offered only once at a time, and the start continues after the response", async () => {
  const app = await startApp({ isLoggedIn: true, isProfilePending: true, versions: [3, 4] });
  // The alert is still open, so this run must not add another one or open a screen behind it.
  await app.route();
  expect(app.alerts).toHaveLength(1);
  expect(app.opened).toEqual([]);
  const [[update, cancel]] = app.alerts;
  expect([update.text, cancel.text]).toEqual(["Update", "Cancel"]);
  cancel.onPress?.();
  expect(app.opened).toEqual(["profileBuilder"]);
});
