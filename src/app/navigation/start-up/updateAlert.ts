import { builtKey, I18n } from "@/i18n";
import { navigateToAppStore } from "@/navigation";
import { alert } from "@/ui-mobile/overlay";

let isShown = false;

/**
 * Offers an optional update. `goOn` is called when the learner has responded. Until then no second alert is shown.
 */
export function showUpdateAlert(goOn: () => void): void {
  if (isShown) return;
  isShown = true;
  const close = (answer?: () => void) => () => {
    isShown = false;
    answer?.();
    goOn();
  };
  alert(
    I18n.t("Update_Available"),
    I18n.t("Update_Message"),
    [
      { text: I18n.t("Update"), onPress: close(navigateToAppStore) },
      { text: I18n.t(builtKey("Cancel")), style: "cancel", onPress: close() },
    ],
    { cancelable: true, onDismiss: close() },
  );
}
