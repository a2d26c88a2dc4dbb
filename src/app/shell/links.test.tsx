/*
 * Follows links through a real navigation tree and checks which screens end up on the stack. Each
 * test calls `start` with navigation settings and facts about the learner, then `follow`, which
 * pushes a link to `deeplinkPush`, where `DeepLinkAndPush` resolves it. The config, the entrance
 * and the top-level navigator are shared by the whole app, so `start` has to set them before a
 * link is followed.
 */
import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { createNavigationContainerRef, NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, render } from "@testing-library/react-native";
import type { ComponentType } from "react";
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { StoreProvider } from "@/core/store";
import { getNavigationConfigs, goBack, navigate, openEntrance, setTopLevelNavigator } from "@/navigation";
import { type Facts, learnerStore } from "@/navigation/testing/learnerStore";
import { back } from "@/platform/back";
import { links } from "@/platform/links";
import DeepLinkAndPush from "./DeepLinkAndPush";

const SCHOOL = "https://school.test";
const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const Blank = () => null;

const entries = (...names: string[]) => names.map((screenName) => ({ screenName }));
/**
 * "home" is the second tab, so a link that opens it can't pass just because the first tab is shown
 * by default.
 */
const tabs = { initalMarketPlaceScreens: entries("store", "home") };
const drawer = {
  initalMarketPlaceScreens: entries("store"),
  drawer_config: { isDrawerRequired: true },
};
const mandatory = { ...tabs, isMandatorySignInRequired: true };

/**
 * One test recognises this object by identity, so cases for a signed-out visitor have to pass this
 * constant and not another empty object.
 */
const signedOut = {};
/**
 * All stores share this mock, so its calls are cleared after each test.
 */
const doSigninUser = jest.fn();

/**
 * Renders the root stack with a school's navigation settings. All screens are empty, except the one that resolves
 * links.
 */
async function start(navigation_config: object, learner: Facts = { isLoggedIn: true }) {
  // This has to come before `getNavigationConfigs`, which derives the screens from these settings.
  // The case of an outdated app uses the versions 90 and 90, which are above both 3 and 45.
  replaceConfig({
    customerConfig: {
      ...getCustomerConfig(),
      WEB_URL: SCHOOL,
      APP_VERSION: "3",
      NATIVE_VERSION: "45",
      pricing_model: "one_time_payment",
      mobileTemplateConfig: { navigation_config } as never,
    },
  });
  const { dashboard, navScreensToRegisterOrder } = getNavigationConfigs(learner.isLoggedIn);
  // Each configured screen becomes a tab of its own, so the current route on the dashboard has the
  // name of a tab, such as "home".
  const Dashboard = () => (
    <Tabs.Navigator>
      {dashboard.initialScreenConfigs.map(({ screenName }) => (
        <Tabs.Screen key={screenName} name={screenName} component={Blank} />
      ))}
    </Tabs.Navigator>
  );
  const container = createNavigationContainerRef<Record<string, object>>();
  const store = learnerStore(learner, { doSigninUser });
  // `followLink` asks `entrance()` how to treat a link, so the entrance is opened before anything
  // is rendered.
  openEntrance(store);
  await render(
    <StoreProvider store={store}>
      <NavigationContainer ref={container}>
        <Stack.Navigator>
          {dashboard.allowInitialScreens && <Stack.Screen name="dashboardRoot" component={Dashboard} />}
          {navScreensToRegisterOrder.map((name) => (
            <Stack.Screen
              key={name}
              name={name}
              component={(name === "deeplinkPush" ? DeepLinkAndPush : Blank) as ComponentType}
            />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </StoreProvider>,
  );
  // The container is attached to its ref only once it has been rendered. `navigate` and `goBack`
  // take no container, so they depend on this registration.
  setTopLevelNavigator(container);
  return {
    // Without an address, the link that started the app is looked up. The asynchronous `act` lets
    // that promise and the resulting navigation settle.
    follow: (navigateUrl?: string) => act(async () => navigate("deeplinkPush", { navigateUrl })),
    // Lists the routes of the root stack only, whereas `front` returns the innermost focused
    // route, which can be a tab.
    stack: () => container.getRootState()?.routes.map(({ name }) => name),
    front: () => container.getCurrentRoute(),
    goBack: () => act(async () => container.goBack()),
    // Uses the app's own `goBack`, which can refuse to leave a screen. The `goBack` above acts on
    // the container directly.
    pressBack: () => act(async () => void goBack()),
  };
}

// Installed before rendering, so that the delay after an invalid link runs on the fake clock.
beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
  doSigninUser.mockClear();
});

test.each([
  ["tabs", tabs],
  ["a drawer around one screen", drawer],
])("with %s, a course opens above the dashboard, and back returns to the dashboard", async (_, template) => {
  const app = await start(template);
  await app.follow(`${SCHOOL}/learn/learn-python`);
  // `deeplinkPush` is gone from the stack, so going back can't resolve the link a second time.
  expect(app.stack()).toEqual(["dashboardRoot", "courseDetails"]);
  expect(app.front()?.params).toMatchObject({ productSeo: "learn-python", courseId: 1 });
  await app.goBack();
  expect(app.stack()).toEqual(["dashboardRoot"]);
});

test("a link to a screen of the dashboard opens its tab", async () => {
  const app = await start(tabs);
  await app.follow(`${SCHOOL}/learn`);
  expect(app.stack()).toEqual(["dashboardRoot"]);
  expect(app.front()?.name).toBe("home");
});

// The stack starts with "signin" here, because there is no dashboard beneath it. Only the last two
// links, which serve visitors without a session, open a screen above it. In the second row, a
// sign-in address in the query doesn't change what the link opens.
test.each([
  ["/learn/course-a", ["signin"]],
  ["/learn/course-a?uri=/learn/account/signin", ["signin"]],
  ["/about", ["signin"]],
  ["/learn/account/reset-password?reset_password_token=t", ["signin", "resetPassword"]],
  ["/learn/account/invite-signup?code=ABC", ["signin", "signupauth"]],
])("if sign-in is mandatory, the link %s opens %j for a visitor", async (path, stack) => {
  const app = await start(mandatory, signedOut);
  await app.follow(SCHOOL + path);
  expect(app.stack()).toEqual(stack);
});

// The delay is 2000 ms: after 1900 ms the link's own screen is still in front, and the remaining
// 100 ms open the start.
test("an invalid link opens the start after two seconds", async () => {
  const app = await start(tabs);
  await app.follow(`${SCHOOL}/learn/a/b/c/d/e`);
  await act(async () => jest.advanceTimersByTime(1900));
  expect(app.front()?.name).toBe("deeplinkPush");
  await act(async () => jest.advanceTimersByTime(100));
  expect(app.stack()).toEqual(["dashboardRoot"]);
});

test("the link that started the app is opened only once", async () => {
  // The mock keeps returning the same link, as the system does. Followed links are remembered for
  // as long as the module lives, so no other test may use this address.
  jest.spyOn(links, "getLaunchUrl").mockResolvedValue(`${SCHOOL}/learn/first-course`);
  const app = await start(tabs);
  await app.follow();
  expect(app.stack()).toEqual(["dashboardRoot", "courseDetails"]);
  // The link is already noted as followed, so there is nothing to open and the stack is reset to
  // the start.
  await app.follow();
  expect(app.stack()).toEqual(["dashboardRoot"]);
});

// The last column lists what stands above the dashboard. Sign-in isn't mandatory in these
// settings, yet the last two targets still ask for it.
test.each<[string, Facts, string, string[]]>([
  ["the lock of a school", { isLoggedIn: true, isLocked: true }, "/learn/course-a", ["schoolLocked"]],
  [
    "an app that is too old",
    { isLoggedIn: true, versions: [90, 90] },
    "/learn/account/reset-password",
    ["appUpdate"],
  ],
  [
    "the school's questions",
    { isLoggedIn: true, isProfilePending: true },
    "/learn/course-a",
    ["profileBuilder"],
  ],
  ["signing in, to the school's questions", signedOut, "/learn/account/profile-fields", ["signin"]],
  ["signing in, to the learner's credits", signedOut, "/learn/wallet", ["signin"]],
])("no link skips %s, and back doesn't either", async (_, learner, path, above) => {
  const app = await start(tabs, learner);
  const stack = ["dashboardRoot", ...above];
  await app.follow(SCHOOL + path);
  expect(app.stack()).toEqual(stack);
  // A route's key identifies one instance of a screen. An equal key after the second link shows
  // that the screen was kept, not replaced by a new one of the same name.
  const { key } = app.front() ?? {};
  await app.follow(SCHOOL + path);
  expect([app.stack(), app.front()?.key]).toEqual([stack, key]);
  if (learner === signedOut) return;
  // The screens are blank and handle no back button themselves, so the call to `exitApp` has to
  // come from `goBack`.
  const exitApp = jest.spyOn(back, "exitApp").mockImplementation();
  await app.pressBack();
  expect(app.stack()).toEqual(stack);
  expect(exitApp).toHaveBeenCalledTimes(1);
});

// Only the first row meets all conditions: nobody is signed in, the download marker is present,
// and the link is an https link to the school's host. The course opens in all rows, whether or not
// a sign-in starts.
test.each([
  [`${SCHOOL}/learn/a?is_download_app_page=1&exchange_token=t`, signedOut, 1],
  [`${SCHOOL}/learn/a?is_download_app_page=1&exchange_token=t`, { isLoggedIn: true }, 0],
  [`${SCHOOL}/learn/a?exchange_token=t`, signedOut, 0],
  ["https://other.test/learn/a?is_download_app_page=1&exchange_token=t", signedOut, 0],
  ["http://school.test/learn/a?is_download_app_page=1&exchange_token=t", signedOut, 0],
])("the link %s for %j signs in %i times", async (link, learner, times) => {
  const app = await start(tabs, learner);
  await app.follow(link);
  expect(doSigninUser).toHaveBeenCalledTimes(times);
  // The exchange token is the eleventh positional argument, after ten empty ones.
  if (times) expect(doSigninUser.mock.calls[0]).toEqual([...Array(10).fill(""), "t"]);
  expect(app.front()?.name).toBe("courseDetails");
});
