import type { NavigationParams } from "../plan/models";

export interface PageRoute {
  name: string;
  key?: string;
  params?: NavigationParams;
}

/** Whether a page's visit is the one that the store reports. A page without a time stamp always counts. */
export const isCurrentVisit = (route: PageRoute | undefined, currentNavId: number): boolean => {
  const visit = route?.params?.navigationId;
  return visit === undefined || visit === currentNavId;
};
