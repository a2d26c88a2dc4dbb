import type { constructData } from "./constructData";

export interface InAppNotificationsCallbacks {
  doFetchAppNotifications(): unknown;
  navigateToNotificationsDeepLinkUrl(link: string | null): void;
}

/** The props of a template for the notifications screen. */
export interface InAppNotificationsProps {
  data: ReturnType<typeof constructData>;
  callbacks: InAppNotificationsCallbacks;
}
