import type { constructData } from "./constructData";

export interface InAppNotificationsCallbacks {
  doFetchAppNotifications(): unknown;
  navigateToNotificationsDeepLinkUrl(link: string | null): void;
}

/** What a template of this screen is given. */
export interface InAppNotificationsProps {
  data: ReturnType<typeof constructData>;
  callbacks: InAppNotificationsCallbacks;
}
