import { CommonActions, type NavigationContainerRef, StackActions } from "@react-navigation/native";
import { navigatorScreens, type RouteName } from "@/core/constants";
import { isRecord } from "@/core/utils";
import { getNavigationConfigs } from "./plan/current";
import type { Given, LinkedRoute, LinkParams, SomeParams } from "./plan/params";
import { type RootRoute, rootRouteOf, rootRoutesFor } from "./plan/rootRoutes";
import { isRoute, type Route, type ScreenName } from "./plan/routes";

// biome-ignore lint/suspicious/noExplicitAny: the parameters are typed where pages read them
type Navigator = NavigationContainerRef<any>;
let navigator: Navigator | null = null;

/** Called by the root navigator with its container, and with null when it unmounts. */
export const setTopLevelNavigator = (container: Navigator | null): void => {
  navigator = container;
};

/** Calls `use` with the navigator. If there is no navigator yet, the call is dropped and not repeated later. */
function withNavigator<Result>(use: (ready: Navigator) => Result): Result | undefined {
  if (navigator?.isReady()) return use(navigator);
  console.log("Navigator is null. Not navigating");
  return undefined;
}

const stackOf = (ready: Navigator) => ready.getRootState()?.routes ?? [];

/** Adds `navigationId`, a timestamp that identifies the visit to the page. */
const visit = (params?: object) => ({ navigationId: Date.now(), ...params });

/**
 * Returns the root stack's route for a screen. The navigation plans for visitors and signed-in learners nest
 * the screens in the same way, so either plan can be used.
 */
const placeOf = (routeName: Route, params?: object): RootRoute =>
  rootRouteOf(getNavigationConfigs(true), routeName, visit(params));

const returnTo = ({ name, params }: RootRoute) => CommonActions.navigate(name, params, { pop: true });

const open = (routeName: Route, params?: object): void =>
  withNavigator((ready) => ready.dispatch(returnTo(placeOf(routeName, params))));

/** Opens a screen. If the screen is already open below the current one, goes back to it instead. */
export const navigate = <Name extends Route>(routeName: Name, ...[params]: Given<Name>): void =>
  open(routeName, params);

/**
 * Like `navigate`, but for a screen name from the school's configuration or website. Unknown names are
 * ignored. The page must validate its parameters, because they can have any type.
 */
export function navigateNamed(routeName: unknown, params?: unknown): void {
  if (isRoute(routeName)) open(routeName, isRecord(params) ? params : undefined);
  else console.log("There is no such screen", routeName);
}

/** Opens a screen on top, even if it is already open. */
export const push = <Name extends Route>(routeName: Name, ...[params]: Given<Name>): void =>
  withNavigator((ready) => ready.dispatch(StackActions.push(routeName, visit(params))));

/**
 * Replaces the current screen. There can be only one dashboard. If `routeName` belongs to the dashboard and the
 * dashboard is open below the current screen, goes back to it.
 */
export const replace = <Name extends Route>(routeName: Name, ...[params]: Given<Name>): void =>
  withNavigator((ready) => {
    const place = placeOf(routeName, params);
    const beneath = stackOf(ready).slice(0, -1);
    const isReturn =
      place.name === navigatorScreens.DASHBOARD && beneath.some(({ name }) => name === place.name);
    ready.dispatch(isReturn ? returnTo(place) : StackActions.replace(place.name, place.params));
  });

/** Goes back one screen. Returns false if there is no previous screen. */
export const navigateBack = (): boolean =>
  withNavigator((ready) => {
    const isPossible = ready.canGoBack();
    if (isPossible) ready.dispatch(CommonActions.goBack());
    return isPossible;
  }) ?? false;

/** Removes a screen from the stack, even if another screen has been opened above it. */
export const close = (routeName: Route): void =>
  withNavigator((ready) => {
    const source = stackOf(ready).findLast(({ name }) => name === routeName)?.key;
    if (source) ready.dispatch({ ...StackActions.pop(), source, target: ready.getRootState()?.key });
  });

/**
 * Resets the stack to the given routes. If the school's configuration has changed since the stack was created, the
 * stack may lack a screen for a route. React Navigation would reject this route, so it is left out. If the missing
 * route is the start screen, the first screen of the stack is shown instead.
 */
function resetTo(ready: Navigator, [start, ...above]: RootRoute[]): void {
  const state = ready.getRootState();
  const routeNames = state?.routeNames ?? [];
  const has = ({ name }: RootRoute) => routeNames.includes(name);
  const known = has(start) ? start : { name: routeNames[0], params: { navigationId: Date.now() } };
  const routes = [known, ...above.filter(has)];
  ready.resetRoot({ ...state, index: routes.length - 1, routes } as never);
}

const { APP_REFRESH_SCREEN } = navigatorScreens;

/**
 * Resets the navigation to the screen that asks the learner to reopen the app. Does nothing if this screen is
 * already shown.
 */
export const resetNavigation = (): void =>
  withNavigator((ready) => {
    const routes = stackOf(ready);
    if (routes.length === 1 && routes[0].name === APP_REFRESH_SCREEN) return;
    ready.resetRoot({ index: 0, routes: [{ name: APP_REFRESH_SCREEN }] });
  });

interface SignedIn {
  isUserLoggedIn: boolean;
}

const startOf = (isUserLoggedIn: boolean) =>
  getNavigationConfigs(isUserLoggedIn).dashboard.initialRouteToNavigate;

/** Resets the navigation to the start screen. */
export const resetNavigationState = ({ isUserLoggedIn }: SignedIn): void =>
  withNavigator((ready) => {
    const { routeName, params } = startOf(isUserLoggedIn);
    resetTo(ready, [{ name: routeName, params }]);
  });

export const navigateToInitialScreen = (isUserLoggedIn: boolean): void => {
  const { routeName, params } = startOf(isUserLoggedIn);
  replace(routeName, params);
};

/** Opens the target of a link or a push message above the dashboard. */
export const navigateFromDashboard = ({
  routeName,
  params,
  isUserLoggedIn,
}: SignedIn & { routeName: LinkedRoute | typeof navigatorScreens.DASHBOARD; params?: LinkParams }): void =>
  withNavigator((ready) =>
    resetTo(ready, rootRoutesFor(getNavigationConfigs(isUserLoggedIn), routeName, params)),
  );

/** The parameters that the current root route contains for its nested screen. */
export const getNavigationParam = (): SomeParams =>
  withNavigator((ready) => {
    const state = ready.getRootState();
    return (state?.routes[state.index]?.params as { params?: SomeParams } | undefined)?.params;
  }) ?? {};

/** Not used. Always returns null. */
export const getNavigationParams = (_routeName: string): null => withNavigator(() => null) ?? null;

export const isLastScreen = (): boolean => withNavigator((ready) => stackOf(ready).length === 1) ?? false;

/** The root route below the current one. */
export const getRouteBeneath = (): RouteName | undefined =>
  withNavigator((ready) => stackOf(ready).at(-2)?.name as RouteName | undefined);

/** The name of the current route, which may be nested. */
export const getCurrentRouteName = (): ScreenName =>
  ((navigator?.isReady() && navigator.getCurrentRoute()?.name) || "") as ScreenName;
