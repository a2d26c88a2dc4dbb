import { getCustomerConfig } from "@/core/config";
import type { AppStore } from "@/core/store";
import { getWebViewAddress } from "@/core/webview";
import { navigateToWebPage } from "./navigation";

/** Opens the school's page of a group on a messenger, signed in. `path` holds the names of the products on the way. */
export function openGroupPage(app: AppStore, path: readonly (string | null)[], isDarkMode?: boolean): void {
  const names = path.filter(Boolean).map((name) => encodeURIComponent(String(name)));
  const address = [getCustomerConfig().WEB_URL, "learn", ...names].join("/");
  navigateToWebPage(getWebViewAddress(address, "", app.selectSignedInLearner(), isDarkMode));
}
