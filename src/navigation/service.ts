import { CommonActions, type NavigationContainerRef, StackActions } from "@react-navigation/native";
import { navigatorScreens, type RouteName } from "@/core/constants";
import { isRecord } from "@/core/utils";
import { getNavigationConfigs } from "./plan/current";
import type { Given, LinkedRoute, LinkParams, SomeParams } from "./plan/params";
import { type RootRoute, rootRouteOf, rootRoutesFor } from "./plan/rootRoutes";
import { isRoute, type Route, type ScreenName } from "./plan/routes";

// biome-ignore lint/suspicious/noExplicitAny: the routes' parameters are read where they arrive
type Navigator = NavigationContainerRef<any>;
let navigator: Navigator | null = null;

/** The root navigator hands in its container here, and nothing when it goes away. */
export const setTopLevelNavigator = (container: Navigator | null): void => {
  navigator = container;
};

/** A call before there is a navigator is dropped, not kept for later. */
function withNavigator<Result>(use: (ready: Navigator) => Result): Result | undefined {
  if (navigator?.isReady()) return use(navigator);
  console.log("Navigator is null. Not navigating");
  return undefined;
}

const stackOf = (ready: Navigator) => ready.getRootState()?.routes ?? [];

/** Each visit has its time stamp. */
const visit = (params?: object) => ({ navigationId: Date.now(), ...params });

/** The signed-in learner's plan has every route, and none of them lies elsewhere for a signed-out one. */
const placeOf = (routeName: Route, params?: object): RootRoute =>
  rootRouteOf(getNavigationConfigs(true), routeName, visit(params));

const returnTo = ({ name, params }: RootRoute) => CommonActions.navigate(name, params, { pop: true });

const open = (routeName: Route, params?: object): void =>
  withNavigator((ready) => ready.dispatch(returnTo(placeOf(routeName, params))));

/** Opens a screen, or returns to it when it is already open beneath, as the dashboard's screens are. */
export const navigate = <Name extends Route>(routeName: Name, ...[params]: Given<Name>): void =>
  open(routeName, params);

/**
 * The same for a name from outside: the school's configuration, or a page of its classroom. One that no screen has opens
 * nothing. Who may be opened so reads its parameters as if a link had brought them.
 */
export function navigateNamed(routeName: unknown, params?: unknown): void {
  if (isRoute(routeName)) open(routeName, isRecord(params) ? params : undefined);
  else console.log("There is no such screen", routeName);
}

/** Opens a screen on top, also when it is open already. */
export const push = <Name extends Route>(routeName: Name, ...[params]: Given<Name>): void =>
  withNavigator((ready) => ready.dispatch(StackActions.push(routeName, visit(params))));

/** Swaps the screen in front for another. There is one dashboard: with one beneath, that is returned to. */
export const replace = <Name extends Route>(routeName: Name, ...[params]: Given<Name>): void =>
  withNavigator((ready) => {
    const place = placeOf(routeName, params);
    const beneath = stackOf(ready).slice(0, -1);
    const isReturn =
      place.name === navigatorScreens.DASHBOARD && beneath.some(({ name }) => name === place.name);
    ready.dispatch(isReturn ? returnTo(place) : StackActions.replace(place.name, place.params));
  });

/** One screen back. False when there is none. */
export const navigateBack = (): boolean =>
  withNavigator((ready) => {
    const isPossible = ready.canGoBack();
    if (isPossible) ready.dispatch(CommonActions.goBack());
    return isPossible;
  }) ?? false;

/** Takes a screen off the stack that has done its work, also from below one that has covered it meanwhile. */
export const close = (routeName: Route): void =>
  withNavigator((ready) => {
    const source = stackOf(ready).findLast(({ name }) => name === routeName)?.key;
    if (source) ready.dispatch({ ...StackActions.pop(), source, target: ready.getRootState()?.key });
  });

/**
 * The stack keeps the screens that it was built with, while the plan follows the school's newest configuration. A stack
 * that names a screen it lacks would be refused as a whole, so its own first screen stands in for another start.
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

/** Leaves the learner with the request to reopen the app. Asked again, it leaves that screen as it is. */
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

/** Leaves only the screen with which the app starts. */
export const resetNavigationState = ({ isUserLoggedIn }: SignedIn): void =>
  withNavigator((ready) => {
    const { routeName, params } = startOf(isUserLoggedIn);
    resetTo(ready, [{ name: routeName, params }]);
  });

export const navigateToInitialScreen = (isUserLoggedIn: boolean): void => {
  const { routeName, params } = startOf(isUserLoggedIn);
  replace(routeName, params);
};

/** Opens the target of a link or a push message with the dashboard beneath it. */
export const navigateFromDashboard = ({
  routeName,
  params,
  isUserLoggedIn,
}: SignedIn & { routeName: LinkedRoute | typeof navigatorScreens.DASHBOARD; params?: LinkParams }): void =>
  withNavigator((ready) =>
    resetTo(ready, rootRoutesFor(getNavigationConfigs(isUserLoggedIn), routeName, params)),
  );

/** The parameters that the root route in front carries for the screen inside it. */
export const getNavigationParam = (): SomeParams =>
  withNavigator((ready) => {
    const state = ready.getRootState();
    return (state?.routes[state.index]?.params as { params?: SomeParams } | undefined)?.params;
  }) ?? {};

/** Belongs to navigators that keep properties of their screens. This one keeps none. */
export const getNavigationParams = (_routeName: string): null => withNavigator(() => null) ?? null;

export const isLastScreen = (): boolean => withNavigator((ready) => stackOf(ready).length === 1) ?? false;

/** The root route to which going back leads. */
export const getRouteBeneath = (): RouteName | undefined =>
  withNavigator((ready) => stackOf(ready).at(-2)?.name as RouteName | undefined);

/** The route in front, however deep it lies. */
export const getCurrentRouteName = (): ScreenName =>
  ((navigator?.isReady() && navigator.getCurrentRoute()?.name) || "") as ScreenName;
