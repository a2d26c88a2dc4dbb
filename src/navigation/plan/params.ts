import type { navigatorScreens } from "@/core/constants";
import type { Route } from "./routes";

// Each room declares what its pages read of their routes, in its file `pages.ts`: who opens a page and the page itself
// then mean the same, without importing each other.
declare global {
  /** Route name to its parameters; undefined for a page that reads none. */
  interface RouteParams {
    /** Those of the screen that opens in it. */
    [navigatorScreens.DASHBOARD]: { params?: Visit };
  }
}

/** Each visit to a page has its time stamp, by which the page knows whether it is the one in front. */
export type Visit = { navigationId?: number };

export type ParamsOf<Name extends Route> = Name extends Route
  ? RouteParams[Name] extends undefined
    ? Visit
    : Visit & RouteParams[Name]
  : never;

/** The last part of a call that opens a page: its parameters, which can be left out where it needs none. */
export type Given<Name extends Route> =
  Visit extends ParamsOf<Name> ? [params?: ParamsOf<Name>] : [params: ParamsOf<Name>];

type Everything = { [Name in Route]: NonNullable<RouteParams[Name]> }[Route];
type NamesIn<Params> = Params extends unknown ? keyof Params : never;
type ValueIn<Params, Name> = Params extends unknown
  ? Name extends keyof Params
    ? Params[Name]
    : never
  : never;

/** The parameters of whichever page is in front. */
export type SomeParams = Visit & { [Name in NamesIn<Everything>]?: ValueIn<Everything, Name> };

/** What stands in a link: texts, but for the numbers of a lesson. */
export interface LinkParams {
  [param: string]: string | number | undefined;
}
type LinkedValue<Name> = Name extends "sectionId" | "lessonId" | "feedId" ? number : string;
type Misread<Params> = {
  [Name in keyof Params]-?: LinkedValue<Name> extends Params[Name] ? never : Name;
}[keyof Params];

/** The pages that a link can open: those that read texts where other pages bring numbers. */
export type LinkedRoute = {
  [Name in Route]: RouteParams[Name] extends undefined
    ? Name
    : [Misread<RouteParams[Name]>] extends [never]
      ? Name
      : never;
}[Route];

/** As a page reads them: a link, or a school's menu, opens it without any. */
export type PageParams<Name extends Route> = Partial<ParamsOf<Name>>;
