import { navigatorScreens } from "@/core/constants";
import { redact } from "@/core/log";
import { checkForAuthStackScreens, getNavigationConfigs, replace } from "@/navigation";
import { links } from "@/platform/links";

// For the life of the process: the system keeps telling the launch link, and it must open once.
let stopListening: (() => void) | undefined;
let isLaunchLinkDealtWith = false;
let lastOpened: string | null = null;

/** Hands a link from outside to the screen that reads it and opens its target. */
export function handleOpenURL({ url }: { url: string }): void {
  console.log("Navigating to deeplinkurl ", redact(url));
  lastOpened = url;
  replace(navigatorScreens.DEEPLINK_PUSH, { navigationId: Date.now(), navigateUrl: url });
}

/** Links that are opened while the app runs. */
export function initDeepLinkListener(): void {
  if (stopListening) return;
  console.log("Navigating to deeplinkurl ==== initDeepLinkListener");
  stopListening = links.subscribe((url) => handleOpenURL({ url }));
}

export function removeDeepLinkListener(): void {
  stopListening?.();
  stopListening = undefined;
}

/** Where sign-in comes first, only links to the sign-in screens may pass a signed-out learner. */
const isHeldBack = (link: string | null, isUserLoggedIn: boolean) =>
  getNavigationConfigs(isUserLoggedIn).isUserLoggedInWithMandatory && !checkForAuthStackScreens(link);

export interface LaunchLink {
  url: string | null;
  /** Nobody has opened it yet. */
  isNew: boolean;
}

/** The link that started the app. None at all while the learner has to sign in before anything is shown. */
export async function takeLaunchLink(isLoggedIn: () => boolean): Promise<LaunchLink | undefined> {
  const url = await links.getLaunchUrl();
  if (isLaunchLinkDealtWith) return { url, isNew: false };
  if (isHeldBack(url, isLoggedIn())) return undefined;
  isLaunchLinkDealtWith = true;
  return { url, isNew: url !== null && url !== lastOpened };
}

/** The app came back to the front, perhaps by another link. */
export async function checkDeepLinkAndNavigate(isLoggedIn: () => boolean): Promise<void> {
  const url = await links.getLaunchUrl();
  if (isHeldBack(url, isLoggedIn())) return;
  isLaunchLinkDealtWith = true;
  if (url && url !== lastOpened) handleOpenURL({ url });
}
