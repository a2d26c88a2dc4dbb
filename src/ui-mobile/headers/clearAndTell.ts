import { I18n } from "@/i18n";
import { showToast } from "@/ui-mobile/overlay";

/** Clears the app's stored answers and says how it went. `clear` settles when the data is gone; a failure rejects. */
export async function clearAndTell(clear: () => unknown): Promise<void> {
  try {
    await clear();
    showToast(I18n.t("common:cacheCleared"));
  } catch {
    showToast(I18n.t("common:failedToClearCache"));
  }
}
