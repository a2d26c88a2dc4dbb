import { navigatorScreens } from "@/core/constants";
import { navigate } from "@/navigation";

/** Opens a notification's link. */
export function navigateToNotificationsDeepLinkUrl(link: string | null): void {
  if (link) navigate(navigatorScreens.DEEPLINK_PUSH, { navigateUrl: link });
}
