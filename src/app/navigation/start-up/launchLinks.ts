import { navigatorScreens } from "@/core/constants";
import { redact } from "@/core/log";
import { entrance, navigate } from "@/navigation";
import { links } from "@/platform/links";

let stopListening: (() => void) | undefined;

/** Passes a link from outside to the screen that checks it and opens its target. */
export function handleOpenURL({ url }: { url: string }): void {
  console.log("Navigating to deeplinkurl ", redact(url));
  navigate(navigatorScreens.DEEPLINK_PUSH, { navigateUrl: url });
}

/**
 * Subscribes to links that are opened while the app runs. Each link is marked as already opened, because the system
 * later returns the same link again as the launch link.
 */
export function initDeepLinkListener(): void {
  if (stopListening) return;
  console.log("Navigating to deeplinkurl ==== initDeepLinkListener");
  stopListening = links.subscribe((url) => {
    entrance().noteFollowed(url);
    handleOpenURL({ url });
  });
}

export function removeDeepLinkListener(): void {
  stopListening?.();
  stopListening = undefined;
}

/** Called when the app returns to the front, because a link may have opened it. */
export async function checkDeepLinkAndNavigate(): Promise<void> {
  const url = await entrance().takeLaunchLink();
  if (url) handleOpenURL({ url });
}
