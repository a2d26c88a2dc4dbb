/*
 * Decides whether the form may be saved, runs the right call and reports the result. A switch
 * selects between the typed address and a copy of the billing address, and the texts, the call and
 * the save button's state all follow it. Saving validates first, then starts the call, and shows a
 * toast if either fails.
 */
import { useState } from "react";
import { showToast } from "@/core/services";
import { useTranslation } from "@/i18n";
import { useCall } from "@/ui-mobile/calls";
import { messageFor, messagesFor, noMessages, textsOf } from "./fields";
import type { AddressFormProps } from "./useAddressForm";

/** Validates and saves the form: either the typed address, or a copy of the billing address. */
export function useSaving({ data, callbacks }: AddressFormProps) {
  const { t } = useTranslation("payment");
  const [isSameAsBilling, setSameAsBilling] = useState(false);
  const [messages, setMessages] = useState(noMessages);
  const [missing, setMissing] = useState({ country: false, state: false });
  const saving = useCall(callbacks.onSaveAddressFormChanges);
  const copying = useCall(callbacks.useBillingAsShipping);
  const call = isSameAsBilling ? copying : saving;
  // The last call stays successful after an edit, so the changes have to be checked as well.
  const isDone = call.state === "success" && !data.changesMade;
  const texts = isSameAsBilling ? textsOf(data.billing) : data.texts;

  const mayBeSaved = (): boolean => {
    // The tax layout skips the checks of the texts but insists on a state, even for a country
    // without a list of states.
    const found = data.shouldGetGstAddress ? noMessages : messagesFor(texts);
    const lacks = {
      country: !data.selectedCountry.value,
      state: !data.selectedState.value && (data.isStateNeeded || data.shouldGetGstAddress),
    };
    const isWhole = !lacks.country && !lacks.state && !Object.values(found).some(Boolean);
    setMessages(found);
    if (!isWhole && !isSameAsBilling) {
      // Marks add up over several attempts: a place that was once missing stays marked here after
      // it has been picked.
      setMissing((now) => ({ country: now.country || lacks.country, state: now.state || lacks.state }));
      // The error messages are beside the fields, which may be scrolled out of view.
      showToast(t(data.isBillingAddressType ? "pleaseFillMandatoryFields" : "pleaseFillFields"));
    }
    // A copy of the billing address goes ahead even if its texts have errors; the messages are set
    // but don't block it.
    return isWhole || isSameAsBilling;
  };
  return {
    texts,
    messages,
    missing,
    isSameAsBilling,
    isDone,
    isBusy: saving.isLoading || copying.isLoading,
    isCopied: copying.state === "success" && !data.changesMade,
    canSave: !call.isLoading && (isSameAsBilling ? !isDone : data.changesMade),
    toggleSameAsBilling: () => {
      setSameAsBilling((now) => !now);
      // The messages were made for the other set of texts, so they would be wrong after the
      // switch.
      setMessages(noMessages);
    },
    /** A field with an error message is validated again on every change of its text. */
    recheck: (field: keyof typeof texts, text: string) =>
      setMessages((now) => (now[field] ? { ...now, [field]: messageFor(field, text) } : now)),
    save: async () => {
      if (!mayBeSaved()) return;
      const { state, message } = await call.start();
      if (state === "error") showToast(message || t("addressBundleUpdateFailed"));
    },
  };
}

export type Saving = ReturnType<typeof useSaving>;
