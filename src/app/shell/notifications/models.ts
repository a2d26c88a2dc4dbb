/*
 * Derives the page's data type from `constructData`, so a field added there reaches the page
 * without a change here.
 */
import type { constructData } from "./constructData";

export interface InAppNotificationsCallbacks {
  doFetchAppNotifications(): unknown;
  navigateToNotificationsDeepLinkUrl(link: string | null): void;
}

export interface InAppNotificationsProps {
  data: ReturnType<typeof constructData>;
  callbacks: InAppNotificationsCallbacks;
}
