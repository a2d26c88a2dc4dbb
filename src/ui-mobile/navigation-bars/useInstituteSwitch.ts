import { I18n } from "@/i18n";
import { showToast } from "@/ui-mobile/overlay";
import { useTavoroCtx } from "@/ui-mobile/theme";
import type { DrawerCallbacks } from "./models";

/** Returns a function that leaves the current institute, so that the learner can select another one. */
export function useInstituteSwitch({ onPellumoSwitchInstitute }: DrawerCallbacks) {
  const { resetKittenTheme, resetpellumoInstituteId } = useTavoroCtx();
  return async () => {
    try {
      await onPellumoSwitchInstitute();
      resetKittenTheme?.();
      resetpellumoInstituteId?.();
    } catch (error) {
      console.log("The institute was not left", error);
      showToast(I18n.t("Some_error_occurred"));
    }
  };
}
