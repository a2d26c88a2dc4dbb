import type { NavigationProp } from "@react-navigation/native";
import type { PageParams, SomeParams } from "../plan/params";
import type { Route } from "../plan/routes";

/** What a page is told of its route, or of any where it serves several. */
export interface PageRoute<Name extends Route = never> {
  name: [Name] extends [never] ? string : Name;
  key?: string;
  params?: [Name] extends [never] ? SomeParams : PageParams<Name>;
}

/** By which a page changes its own parameters. */
export type PageNavigation<Name extends Route> = NavigationProp<Record<Name, PageParams<Name>>>;

/** Whether a page's visit is the one that the store reports. A page without a time stamp always counts. */
export const isCurrentVisit = (route: PageRoute | undefined, currentNavId: number): boolean => {
  const visit = route?.params?.navigationId;
  return visit === undefined || visit === currentNavId;
};
