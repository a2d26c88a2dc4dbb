/*
 * Connects the form's data and the state of saving to the input fields, either for the complete
 * address or for the state alone. `AllFields` also runs the GSTIN verification and reports its
 * result in a toast.
 */
import { showToast } from "@/core/services";
import { useTranslation } from "@/i18n";
import { useCall } from "@/ui-mobile/calls";
import { ListSelector } from "@/ui-mobile/links";
import { readPlace } from "../addresses/places";
import { ProfileAddressForm } from "./ProfileAddressForm";
import type { AddressFormProps } from "./useAddressForm";
import type { Saving } from "./useSaving";

/**
 * Undefined closes whichever picker is open.
 */
export type Picker = "country" | "state" | undefined;

interface FieldsProps extends AddressFormProps {
  saving: Saving;
  openPicker: (picker: Picker) => void;
}

/** A picker for the state alone, for products that need the address only to calculate the tax. */
export function StateField({ data, saving, openPicker }: FieldsProps) {
  // `saving.missing.state` switches both the error look and the placeholder, so the empty selector
  // itself tells the learner what is missing.
  const { t } = useTranslation("payment");
  return (
    <ListSelector
      isRequired
      isSelectorLabel
      label={t("state").toUpperCase()}
      selectedValue={data.selectedState.value}
      shouldShowError={saving.missing.state}
      disabled={saving.isBusy}
      defaultPlaceholder={t(saving.missing.state ? "common:stateValidation" : "common:notSelected")}
      onPress={() => openPicker("state")}
    />
  );
}

export function AllFields({ data, callbacks, saving, openPicker }: FieldsProps) {
  const { t } = useTranslation("payment");
  const verifying = useCall(callbacks.onVerifyGstin);
  const { billing, isBillingAddressType, isGstinFieldRequired } = data;
  // A shipping address never shows the GSTIN, even if the product requires one. The company
  // depends on this too, and also needs both a company and a GSTIN in the billing address.
  const showsGstin = isBillingAddressType && isGstinFieldRequired;
  const { isSameAsBilling, isBusy } = saving;
  // Results other than "success" and "error" end without a toast. An error without a message gets
  // the general text.
  const verify = async () => {
    const { state, message } = await verifying.start();
    if (state === "success") showToast(t("gstinVerified"));
    if (state === "error") showToast(message || t("gstinVerificationFailed"));
  };
  // While the billing address is reused, the country and state are read from it and not from the
  // learner's own selection. That selection isn't overwritten, so it shows again when the box is
  // unticked.
  return (
    <ProfileAddressForm
      // Remounts the form when `isSameAsBilling` changes, because a mounted field ignores a new text.
      key={String(isSameAsBilling)}
      texts={saving.texts}
      messages={saving.messages}
      isReadOnly={isSameAsBilling || isBusy || verifying.isLoading}
      verifiedFields={data.verifiedFields}
      showsGstin={showsGstin}
      showsCompany={showsGstin && Boolean(billing?.company && billing.gstin)}
      selectedCountry={isSameAsBilling ? readPlace(billing?.country) : data.selectedCountry}
      selectedState={isSameAsBilling ? readPlace(billing?.state).value : data.selectedState.value}
      isCountryNotSet={saving.missing.country}
      isStateNotSet={saving.missing.state}
      isStateNeeded={data.isStateNeeded}
      isVerifying={isBusy || verifying.isLoading}
      onChange={(field, text) => {
        // Both calls get the typed text directly, because `data` and `saving` in this closure
        // still hold the values of the last render.
        callbacks.onChangeAddressInputValue(field, text);
        saving.recheck(field, text);
      }}
      onCountryModal={() => openPicker("country")}
      onStateModalChange={() => openPicker("state")}
      onVerify={verify}
    />
  );
}
