import { useRef } from "react";
import { AddressNavigator, useLearnerAddresses } from "@/checkout";
import { useTranslation } from "@/i18n";
import { type DialogProps, SettingsDialog } from "./SettingsDialog";

/**
 * Milliseconds to wait before the next dialog opens. The system may still be removing the previous dialog when it
 * reports the dialog as hidden.
 */
const AFTER_HIDING = 10;

/**
 * Shows the learner's addresses. Unlike the checkout, the settings don't require an address, so no address is marked as
 * missing.
 */
export function AddressDialog({ isVisible, close }: DialogProps) {
  const { t } = useTranslation("account");
  const { addressData, addressCallbacks } = useLearnerAddresses();
  const waiting = useRef<() => void>(undefined);
  const openWaiting = () => {
    const open = waiting.current;
    waiting.current = undefined;
    if (open) setTimeout(open, AFTER_HIDING);
  };
  return (
    <SettingsDialog isVisible={isVisible} close={close} title={t("myAddress")} onHidden={openWaiting}>
      <AddressNavigator
        addressData={addressData}
        addressCallbacks={addressCallbacks}
        navigateWithCallback={(openForm) => {
          waiting.current = openForm;
          close();
        }}
      />
    </SettingsDialog>
  );
}
