import { openExternal } from "@/core/links";
import { I18n, t } from "@/i18n";
import { alerts } from "@/platform/alerts";
import { clipboard } from "@/platform/clipboard";
import { Toast } from "./Toast";

/** A mail's address or a number as people write it. */
const wordsOf = (address: string) => /^(?:mailto|tel):([^?]+)/i.exec(address)?.[1];

/**
 * Opens the app for a mail, a call or a chat. A press must never seem to do nothing: where the phone has no such app, the
 * address is shown, to be copied.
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
