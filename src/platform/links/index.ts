import { requireOptionalNativeModule } from "expo-modules-core";
import { Linking } from "react-native";
import { buildValues } from "../build";
import type { Links } from "./contract";

/**
 * Finds our own Android module (`modules/phone-browser`), which opens a link in the browser, not in this app.
 */
const findBrowser = () =>
  requireOptionalNativeModule<{ open(address: string): Promise<void> }>("Browser") ?? undefined;

/** Whether Android opens links to this host in our app. */
const isClaimed = (url: string) =>
  URL.canParse(url) && [buildValues.DEEPLINK_DOMAIN, buildValues.PELLUMO_DOMAIN].includes(new URL(url).host);

export const links: Links = {
  open: async (url) => {
    const browser = isClaimed(url) ? findBrowser() : undefined;
    await (browser ? browser.open(url) : Linking.openURL(url));
  },
  getLaunchUrl: () => Linking.getInitialURL(),
  subscribe: (listener) => {
    const subscription = Linking.addEventListener("url", ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
