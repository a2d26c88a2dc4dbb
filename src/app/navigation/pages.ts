import { navigatorScreens as routes } from "@/core/constants";
import { type Pages, type RegisteredRoute, registeredRoutes } from "@/navigation";
import { PellumoStartUpScreen } from "../institute/PellumoStartUpScreen";
import DeepLinkAndPush from "../shell/DeepLinkAndPush";
import { lazyPage, type Page, readyPage } from "./lazyPage";
import { loadEarly, loadLater } from "./loadLater";
import { classes, home, practise, store, tests } from "./rooms/catalog";

export type { Page };

type LaterPages = Awaited<ReturnType<typeof loadLater>>["pages"];

/**
 * The routes whose page is in `LaterPages`. Each page must declare the props of its route, so that the
 * compiler notices a page under the wrong route. A page that doesn't is left out here, which causes a type
 * error in `early`.
 */
type Declared = {
  [Name in keyof LaterPages]: LaterPages[Name] extends Pages[typeof routes.STORE] ? never : Name;
}[keyof LaterPages];

/** The pages of all routes that are not in `LaterPages`. A type error here means that a route has no page. */
const early: Record<Exclude<keyof RouteParams, Declared | typeof routes.DASHBOARD>, Page> = {
  [routes.HOME]: readyPage(() => home),
  [routes.STORE]: readyPage(() => store),
  [routes.CLASSES]: readyPage(() => classes),
  [routes.TESTS]: readyPage(() => tests),
  [routes.PRACTISE]: readyPage(() => practise),
  [routes.GLOBAL_SEARCH]: lazyPage(async () => ({ default: (await loadEarly()).search() })),
  // This page is shown before every page that a link opens, so its code is not loaded on demand.
  [routes.DEEPLINK_PUSH]: DeepLinkAndPush,
  [routes.PELLUMO_STARTUP_SCREEN]: PellumoStartUpScreen,
};
const isEarly = (route: RegisteredRoute): route is keyof typeof early => route in early;

const pageFor = (route: RegisteredRoute): Page =>
  isEarly(route) ? early[route] : lazyPage(async () => ({ default: (await loadLater()).pages[route]() }));

/** The page of each route. Most pages load their code when they are first opened. */
export const customisableNavigations = Object.fromEntries(
  registeredRoutes.map((route) => [route, pageFor(route)]),
) as Record<RegisteredRoute, Page>;

export const pageOf = (route: RegisteredRoute): Page => customisableNavigations[route];
