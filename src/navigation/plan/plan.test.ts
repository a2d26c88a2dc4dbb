/*
 * Checks the navigation plan from settings to root routes. The helpers build small school
 * settings, `planNavigation` turns them into a plan, and `rootRoutesFor` turns that plan into the
 * routes for a link. The current time is an argument of the planner, so a fixed number makes the
 * navigation ids predictable.
 */
import type { NavigationSettings } from "./models";
import { planNavigation } from "./planNavigation";
import { rootRoutesFor } from "./rootRoutes";
import { registeredRoutes } from "./routes";

const NOW = 5;
const entries = (...names: string[]) => names.map((screenName) => ({ screenName }));

/** The settings of a school that sells single courses, with all features enabled. */
const school = (
  screens: unknown,
  more: object = {},
  settings: Partial<NavigationSettings> = {},
): NavigationSettings => ({
  pricing_model: "one_time_payment",
  newsfeed_enabled: true,
  community_enabled: true,
  mobileTemplateConfig: { navigation_config: { initalMarketPlaceScreens: screens as never, ...more } },
  ...settings,
});
const drawer = { drawer_config: { isDrawerRequired: true } };

/**
 * Reduces a signed-in learner's plan to two texts: the dashboard's screens in order, and the route
 * that opens first. "dashboardRoot" as the second text means that tabs or a drawer surround the
 * screens.
 */
const dashboardOf = (settings: NavigationSettings) => {
  const { initialScreenConfigs, initialRouteToNavigate } = planNavigation(settings, true, NOW).dashboard;
  return [initialScreenConfigs.map(({ screenName }) => screenName).join(), initialRouteToNavigate.routeName];
};

// The two cases with a disabled newsfeed differ: next to `home` it disappears, but alone it stays,
// because an empty dashboard couldn't be opened. In the case with a duplicate, `home`, `store`,
// `home` leaves two screens, which is still enough for tabs. A pricing model other than a one-time
// payment reads the list for subscriptions, so `store` is ignored there.
test.each<[string, NavigationSettings, string[]]>([
  ["tabs", school(entries("store", "home")), ["store,home", "dashboardRoot"]],
  ["one screen", school(entries("store")), ["store", "store"]],
  ["one screen in a drawer", school(entries("store"), drawer), ["store", "dashboardRoot"]],
  [
    "a tab that is switched off",
    school(entries("home", "newsfeed"), {}, { newsfeed_enabled: false }),
    ["home", "home"],
  ],
  [
    "nothing but what is switched off",
    school(entries("newsfeed"), {}, { newsfeed_enabled: false }),
    ["newsfeed", "newsfeed"],
  ],
  [
    "subscriptions",
    school(
      entries("store"),
      { initalSubscriptionScreens: entries("home") },
      { pricing_model: "combined_type" },
    ),
    ["home", "home"],
  ],
  ["a screen that no app has", school(entries("observatory")), ["store", "store"]],
  ["a screen named twice", school(entries("home", "store", "home")), ["home,store", "dashboardRoot"]],
  ["broken entries", school([null, {}, { screenName: "home" }]), ["home", "home"]],
  ["no template", { pricing_model: "one_time_payment" }, ["store", "store"]],
])("a template with %s gives a dashboard that can be opened", (_, settings, expected) => {
  expect(dashboardOf(settings)).toEqual(expected);
});

// The order of the expected names matters as well, because the app starts with the first route
// that visitors can open.
test("if sign-in is mandatory, visitors have only the sign-in screens", () => {
  const settings = school(entries("store", "home"), {}, { is_mandatory_signin: true });
  const plan = planNavigation(settings, false, NOW);
  expect(plan.navScreensToRegisterOrder).toEqual([
    "signin",
    "signinauth",
    "signupauth",
    "forgotPassword",
    "otpConfirm",
    "emailConfirm",
    "profileBuilder",
    "resetPassword",
    "segment",
    "appRefresh",
    "deeplinkPush",
  ]);
  expect(plan.dashboard.allowInitialScreens).toBe(false);
  // After sign-in, the same settings give every route except the two that the dashboard contains.
  expect(planNavigation(settings, true, NOW).navScreensToRegisterOrder).toEqual(
    registeredRoutes.filter((name) => name !== "store" && name !== "home"),
  );
});

const tabs = school(entries("store", "home"));
/**
 * Here the template demands the sign-in, whereas the test above uses the school's own setting.
 * Either one is enough.
 */
const mandatory = school(entries("store", "home"), { isMandatorySignInRequired: true });
const dashboard = { name: "dashboardRoot", params: { params: { navigationId: NOW } } };
/**
 * A tab that is opened by a link has only the link's parameters, without the navigation id of the
 * start screen.
 */
const tab = { screen: "home", params: { a: 1 } };

// Routes outside the dashboard are placed above the start screen, so `courseDetails` gives two
// routes, while a tab gives one route with nested parameters. `liveAlert` isn't registered, so
// only the start screen remains. Before sign-in, `resetPassword` is still added because it belongs
// to the sign-in screens, but `courseDetails` is dropped.
test.each<[string, NavigationSettings, boolean, string, unknown[]]>([
  ["a course", tabs, true, "courseDetails", [dashboard, { name: "courseDetails", params: { a: 1 } }]],
  ["a tab", tabs, true, "home", [{ name: "dashboardRoot", params: tab }]],
  [
    "a tab in a drawer",
    school(entries("store", "home"), drawer),
    true,
    "home",
    [{ name: "dashboardRoot", params: { screen: "initialScreenDrawer", params: tab } }],
  ],
  ["the start itself", school(entries("store")), true, "store", [{ name: "store", params: { a: 1 } }]],
  ["a route without a page", tabs, true, "liveAlert", [dashboard]],
  [
    "a course before signing in",
    mandatory,
    false,
    "courseDetails",
    [{ name: "signin", params: { navigationId: NOW } }],
  ],
  [
    "a new password before signing in",
    mandatory,
    false,
    "resetPassword",
    [
      { name: "signin", params: { navigationId: NOW } },
      { name: "resetPassword", params: { a: 1 } },
    ],
  ],
])("a link to %s creates only registered routes", (_, settings, isUserLoggedIn, target, expected) => {
  expect(rootRoutesFor(planNavigation(settings, isUserLoggedIn, NOW), target, { a: 1 })).toEqual(expected);
});
