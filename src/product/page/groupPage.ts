import { getCustomerConfig } from "@/core/config";
import type { AppStore } from "@/core/store";
import { getWebViewAddress } from "@/core/webview";
import { navigateToWebPage } from "./navigation";

/**
 * Opens the web page of a messenger group, with the learner signed in. `path` contains the names in the page's
 * URL: the bundle, if there is one, and the group.
 */
export function openGroupPage(app: AppStore, path: readonly (string | null)[], isDarkMode?: boolean): void {
  const names = path.filter(Boolean).map((name) => encodeURIComponent(String(name)));
  const address = [getCustomerConfig().WEB_URL, "learn", ...names].join("/");
  navigateToWebPage(getWebViewAddress(address, "", app.selectSignedInLearner(), isDarkMode));
}
