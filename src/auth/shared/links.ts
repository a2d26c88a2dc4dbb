/*
 * Opens a WhatsApp chat or the school's terms through `openContact`; without a configured address
 * for the terms, nothing opens.
 */
import { getCustomerConfig } from "@/core/config";
import { openContact } from "@/ui-mobile/overlay";

/**
 * Encoding keeps a leading plus sign: "+49" is sent as "%2B49".
 */
export const chatOnWhatsapp = (phone: string): Promise<void> =>
  openContact(`whatsapp://send?phone=${encodeURIComponent(phone)}`);

export async function openTermsAndConditions(): Promise<void> {
  const address = getCustomerConfig().TERMS_CONDITION;
  if (address) await openContact(address);
}
