import { navigatorScreens } from "@/core/constants";
import type { NavigationPlan } from "./models";
import { AuthenticationStackScreens, type RegisteredRoute } from "./routes";

export interface RootRoute {
  name: string;
  params: object;
}

const { DASHBOARD, INITIAL_SCREEN_DRAWER } = navigatorScreens;

/**
 * The routes of the root stack that show `routeName` above the dashboard, so that going back leads to the dashboard.
 * If the learner may not open the screen, only the start screen is returned.
 */
export function rootRoutesFor(plan: NavigationPlan, routeName: string, params: object = {}): RootRoute[] {
  const { initialRouteToNavigate, initialScreenConfigs, allowInitialScreens } = plan.dashboard;
  const start: RootRoute = {
    name: initialRouteToNavigate.routeName,
    params: { ...initialRouteToNavigate.params },
  };
  if (plan.isUserLoggedInWithMandatory && !AuthenticationStackScreens.includes(routeName as RegisteredRoute))
    return [start];
  if (allowInitialScreens && initialScreenConfigs.some(({ screenName }) => screenName === routeName))
    return [rootRouteOf(plan, routeName, params)];
  if (routeName === start.name) return [{ name: start.name, params: { ...start.params, ...params } }];
  if (!plan.navScreensToRegisterOrder.includes(routeName as RegisteredRoute)) return [start];
  return [start, { name: routeName, params }];
}

/** The root stack's route for a screen. If the dashboard has tabs or a drawer, its screens are nested in them. */
export function rootRouteOf(
  { dashboard, drawerConfig }: NavigationPlan,
  screen: string,
  params: object = {},
): RootRoute {
  const { isTabNavigationRequired, initialScreenConfigs } = dashboard;
  const { isDrawerRequired } = drawerConfig;
  const isInside = initialScreenConfigs.some(({ screenName }) => screenName === screen);
  if (!isInside || !(isTabNavigationRequired || isDrawerRequired)) return { name: screen, params };
  const nested = { screen, params };
  const isTabInDrawer = isTabNavigationRequired && isDrawerRequired;
  return {
    name: DASHBOARD,
    params: isTabInDrawer ? { screen: INITIAL_SCREEN_DRAWER, params: nested } : nested,
  };
}
