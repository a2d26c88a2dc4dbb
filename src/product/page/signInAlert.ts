import { I18n } from "@/i18n";
import { alerts } from "@/platform/alerts";

/**
 * Asks the learner to sign in before a purchase in the phone's app store. A product that is bought without signing in
 * would only be available on this device.
 */
export function ShowSignInAlertBeforeBuying(onSignIn?: () => void, onCancel?: () => void): void {
  alerts.alert(I18n.t("emptyHead.signin_to_continue"), I18n.t("payment.IOS_signin_required"), [
    { text: I18n.t("SignIn"), onPress: () => onSignIn?.() },
    { text: I18n.t("cancel"), onPress: () => onCancel?.() },
  ]);
}
