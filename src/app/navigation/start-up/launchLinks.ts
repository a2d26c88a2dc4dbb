import { navigatorScreens } from "@/core/constants";
import { redact } from "@/core/log";
import { entrance, navigate } from "@/navigation";
import { links } from "@/platform/links";

let stopListening: (() => void) | undefined;

/** Hands a link from outside to the screen that reads it and opens its target, if the learner may go there. */
export function handleOpenURL({ url }: { url: string }): void {
  console.log("Navigating to deeplinkurl ", redact(url));
  navigate(navigatorScreens.DEEPLINK_PUSH, { navigateUrl: url });
}

/** Links that are opened while the app runs. The system then also names them when it is asked for the one that opened it. */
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

/** The app came back to the front, perhaps by another link. */
export async function checkDeepLinkAndNavigate(): Promise<void> {
  const url = await entrance().takeLaunchLink();
  if (url) handleOpenURL({ url });
}
