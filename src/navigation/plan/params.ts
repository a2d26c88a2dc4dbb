import type { navigatorScreens } from "@/core/constants";
import type { Route } from "./routes";

// Each feature declares the route parameters of its pages in its own `pages.ts`. Callers and pages then share
// the same types without importing each other.
declare global {
  /** Parameters by route name; undefined for a page without parameters. */
  interface RouteParams {
    /** Parameters for the nested screen. */
    [navigatorScreens.DASHBOARD]: { params?: Visit };
  }
}

/** Each visit to a page has its own timestamp as id. A page is in front if its id equals the one in the store. */
export type Visit = { navigationId?: number };

export type ParamsOf<Name extends Route> = Name extends Route
  ? RouteParams[Name] extends undefined
    ? Visit
    : Visit & RouteParams[Name]
  : never;

/** The `params` argument of functions that open a page. Optional if the page requires no parameters. */
export type Given<Name extends Route> =
  Visit extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];

type Everything = { [Name in Route]: NonNullable<RouteParams[Name]> }[Route];
type NamesIn<Params> = Params extends unknown ? keyof Params : never;
type ValueIn<Params, Name> = Params extends unknown
  ? Name extends keyof Params
    ? Params[Name]
    : never
  : never;

/** The parameters of any page, for code that reads them from the current route. */
export type SomeParams = Visit & { [Name in NamesIn<Everything>]?: ValueIn<Everything, Name> };

/** Parameters from a link. They are texts, except for the ids that are converted to numbers. */
export interface LinkParams {
  [param: string]: string | number | undefined;
}
type LinkedValue<Name> = Name extends "sectionId" | "lessonId" | "feedId" ? number : string;
type Misread<Params> = {
  [Name in keyof Params]-?: LinkedValue<Name> extends Params[Name] ? never : Name;
}[keyof Params];

/** The routes that a link can open, because their parameters accept texts. */
export type LinkedRoute = {
  [Name in Route]: RouteParams[Name] extends undefined
    ? Name
    : [Misread<RouteParams[Name]>] extends [never]
      ? Name
      : never;
}[Route];

/**
 * The parameters as a page receives them. All are optional, because a link or the school's menu can open a
 * page without any.
 */
export type PageParams<Name extends Route> = Partial<ParamsOf<Name>>;
