/*
 * Sends a notification's link through the link-resolving screen; null or empty links do nothing.
 */
import { navigatorScreens } from "@/core/constants";
import { navigate } from "@/navigation";

export function navigateToNotificationsDeepLinkUrl(link: string | null): void {
  if (link) navigate(navigatorScreens.DEEPLINK_PUSH, { navigateUrl: link });
}
