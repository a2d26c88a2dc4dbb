import { useRef } from "react";
import { AddressNavigator, useLearnerAddresses } from "@/checkout";
import { useTranslation } from "@/i18n";
import { type DialogProps, SettingsDialog } from "./SettingsDialog";

/** The system may still be taking the dialog away when it says that it is hidden. */
const AFTER_HIDING = 10;

/** The learner's addresses. None of them is needed here, so none is marked as missing. */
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
