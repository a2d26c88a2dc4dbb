import { openExternal } from "@/core/links";
import { I18n, t } from "@/i18n";
import { alerts } from "@/platform/alerts";
import { clipboard } from "@/platform/clipboard";
import { Toast } from "./Toast";

/** Returns the email address or phone number from a `mailto:` or `tel:` link. */
const wordsOf = (address: string) => /^(?:mailto|tel):([^?]+)/i.exec(address)?.[1];

/**
 * Opens an email, phone or chat link in the app that handles it. If the phone has no app for emails or calls, a dialog
 * shows the email address or the phone number, so that the learner can copy it.
 */
export async function openContact(address: string): Promise<void> {
  if (await openExternal(address)) return;
  const words = wordsOf(address);
  if (!words) {
    Toast.showToast(I18n.t("Some_error_occurred"));
    return;
  }
  alerts.alert(words, t("common:noAppForContact"), [
    { text: I18n.t("OK"), style: "cancel" },
    { text: t("common:copy"), onPress: () => void clipboard.copy(words) },
  ]);
}
