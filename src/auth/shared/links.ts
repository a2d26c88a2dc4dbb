import { getCustomerConfig } from "@/core/config";
import { openExternal } from "@/core/links";
import { I18n } from "@/i18n";
import { Toast } from "@/ui-mobile/overlay";

/** A press must never seem to do nothing: the phone may lack the app or the link may be broken. */
async function openOrTell(address: string): Promise<void> {
  if (!(await openExternal(address))) Toast.showToast(I18n.t("Some_error_occurred"));
}

export const chatOnWhatsapp = (phone: string): Promise<void> =>
  openOrTell(`whatsapp://send?phone=${encodeURIComponent(phone)}`);

export async function openTermsAndConditions(): Promise<void> {
  const address = getCustomerConfig().TERMS_CONDITION;
  if (address) await openOrTell(address);
}

export const openContact = (address: string): Promise<void> => openOrTell(address);
