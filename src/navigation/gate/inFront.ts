import type { NavigationProp } from "@react-navigation/native";
import type { PageParams, SomeParams } from "../plan/params";
import type { Route } from "../plan/routes";

/**
 * The route object that a page receives. Without a type argument, it fits a page that serves several routes.
 */
export interface PageRoute<Name extends Route = never> {
  name: [Name] extends [never] ? string : Name;
  key?: string;
  params?: [Name] extends [never] ? SomeParams : PageParams<Name>;
}

/** Lets a page change its own parameters. */
export type PageNavigation<Name extends Route> = NavigationProp<Record<Name, PageParams<Name>>>;

/**
 * Whether a page is the one that the store reports as the current page. The `navigationId` identifies each visit to a
 * page. A page without this id always counts as current.
 */
export const isCurrentVisit = (route: PageRoute | undefined, currentNavId: number): boolean => {
  const visit = route?.params?.navigationId;
  return visit === undefined || visit === currentNavId;
};
