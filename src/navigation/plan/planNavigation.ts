/*
 * Computes from a school's settings which screens the dashboard contains, which route opens first
 * and which routes the root stack registers. `planNavigation` combines the results of
 * `planDashboard` and `planDrawer`, then applies the mandatory sign-in on top. The functions keep
 * no state and receive the time as an argument, which becomes the navigation id of the first
 * route.
 */
import { navigatorScreens, SCHOOL_PRICING_MODELS } from "@/core/constants";
import type {
  DashboardScreen,
  NavigationPlan,
  NavigationSettings,
  PlannedDrawer,
  PlannedRoute,
} from "./models";
import { AuthenticationStackScreens, isRegisteredRoute, registeredRoutes } from "./routes";

const { COMMUNITIES, DASHBOARD, NEWSFEED, SIGNIN, STORE } = navigatorScreens;

/** The default dashboard, for schools whose template contains no screen that this app has. */
const builtInDashboard: DashboardScreen[] = [
  { screenName: STORE, screenLabel: "store", screenIcon: "Globe" },
];

/**
 * Without a template, this gives an empty object, so the settings read from it are undefined and
 * the defaults apply.
 */
const navigationOf = (settings: NavigationSettings) => settings.mobileTemplateConfig?.navigation_config ?? {};
const sellsSingleProducts = (settings: NavigationSettings) =>
  settings.pricing_model === SCHOOL_PRICING_MODELS.ONE_TIME_PAYMENT;

/** Removes unknown routes and duplicates, because a navigator can't have two screens of the same name. */
function registeredOnly(entries: unknown): DashboardScreen[] {
  const known = Array.isArray(entries) ? entries.filter((entry) => isRegisteredRoute(entry?.screenName)) : [];
  // A Map keeps the position of the first duplicate but the value of the last one. If `home` is
  // listed before and after `store`, it stays first, with the label and icon of its second entry.
  return [...new Map(known.map((entry) => [entry.screenName, entry])).values()];
}

/** The dashboard's screens, and which of them opens first. */
export function planDashboard(settings: NavigationSettings, now: number) {
  const navigation = navigationOf(settings);
  const isSingle = sellsSingleProducts(settings);
  const configured = registeredOnly(
    isSingle ? navigation.initalMarketPlaceScreens : navigation.initalSubscriptionScreens,
  );
  const isOn = ({ screenName }: DashboardScreen) =>
    screenName === NEWSFEED
      ? Boolean(settings.newsfeed_enabled)
      : screenName !== COMMUNITIES || Boolean(settings.community_enabled);
  const open = configured.filter(isOn);
  // Takes the first list that isn't empty: the enabled screens, then the configured ones even
  // though they are switched off, then the built-in store.
  const initialScreens =
    [open, configured, builtInDashboard].find((screens) => screens.length) ?? builtInDashboard;
  // Counts only enabled screens. If newsfeed and communities are the only entries and both are
  // off, `initialScreens` has two screens, but there are no tabs.
  const isTabNavigationRequired = open.length > 1;

  const preferred = navigation.initialRouteScreen?.[isSingle ? "MarketPlace" : "Subscription"]?.screenName;
  const hasContainer = isTabNavigationRequired || planDrawer(settings).isDrawerRequired;
  // With tabs or a drawer, the container opens first and the id is passed on to the nested screen.
  // Otherwise the screen itself is the root route: the template's preferred one if it is
  // registered, or else the first of the dashboard.
  const initialRouteToNavigate: PlannedRoute = hasContainer
    ? { routeName: DASHBOARD, params: { params: { navigationId: now } } }
    : {
        routeName: isRegisteredRoute(preferred) ? preferred : initialScreens[0].screenName,
        params: { navigationId: now },
      };
  // The order of the spread matters: the template may replace the default `false`, but its own
  // `initialScreens` can't replace the enabled ones.
  const navigationConfig = { isMandatorySignInRequired: false, ...navigation, initialScreens: open };
  return { initialScreens, isTabNavigationRequired, initialRouteToNavigate, navigationConfig };
}

export function planDrawer(settings: NavigationSettings): PlannedDrawer {
  const { drawer_config } = navigationOf(settings);
  // The template's values override the defaults above them. The last two fields follow the spread,
  // so they are arrays even if the template has none or contains something else.
  return {
    isDrawerRequired: false,
    destinationLabelDisplay: "leadingIcon",
    header: "brandAvatar",
    screenTransition: "slideLeft",
    drawerPosition: "left",
    ...drawer_config,
    divideItemsOn: Array.isArray(drawer_config?.divideItemsOn) ? drawer_config.divideItemsOn : [],
    destinations: registeredOnly(drawer_config?.destinations),
  };
}

export function planNavigation(
  settings: NavigationSettings,
  isUserLoggedIn: boolean,
  now: number,
): NavigationPlan {
  const {
    initialScreens,
    isTabNavigationRequired,
    initialRouteToNavigate,
    navigationConfig: navigation,
  } = planDashboard(settings, now);
  const isMandatorySignInRequired = Boolean(
    navigation.isMandatorySignInRequired || settings.is_mandatory_signin,
  );
  // Signing in changes this value, so the plan must be computed again afterwards.
  const isGated = isMandatorySignInRequired && !isUserLoggedIn;
  // A screen in the dashboard is left out of the root stack. With `store` and `home` as tabs, a
  // signed-in learner reaches both only through the dashboard.
  const inDashboard = new Set(initialScreens.map(({ screenName }) => screenName));
  return {
    dashboard: {
      isTabNavigationRequired,
      allowInitialScreens: !isGated,
      initialRouteToNavigate: isGated
        ? { routeName: SIGNIN, params: { navigationId: now } }
        : initialRouteToNavigate,
      initialScreenConfigs: initialScreens,
    },
    navScreensToRegisterOrder: registeredRoutes.filter((name) =>
      isGated ? AuthenticationStackScreens.includes(name) : !inDashboard.has(name),
    ),
    isUserLoggedInWithMandatory: isGated,
    isMandatorySignInRequired,
    drawerConfig: planDrawer(settings),
    isCustomNavigationEnabled: navigation.isCustomNavigationEnabled,
    isTabBarLabelHighlighted: navigation.isTabBarLabelHighlighted,
    hideAllTabBarLabels: navigation.hideAllTabBarLabels,
    tabNavigationIndicatorEnabled: navigation.tabNavigationIndicatorEnabled,
  };
}
