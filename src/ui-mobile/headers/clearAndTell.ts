import { I18n } from "@/i18n";
import { showToast } from "@/ui-mobile/overlay";

/** Clears the app's cache and shows the result in a toast. `clear` must reject on failure. */
export async function clearAndTell(clear: () => unknown): Promise<void> {
  try {
    await clear();
    showToast(I18n.t("common:cacheCleared"));
  } catch {
    showToast(I18n.t("common:failedToClearCache"));
  }
}
