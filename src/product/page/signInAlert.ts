import { I18n } from "@/i18n";
import { alerts } from "@/platform/alerts";

/**
 * Purchases in the phone's app store are only available on the learner's other devices if the learner was signed
 * in.
 */
export function ShowSignInAlertBeforeBuying(onSignIn?: () => void, onCancel?: () => void): void {
  alerts.alert(I18n.t("emptyHead.signin_to_continue"), I18n.t("payment.IOS_signin_required"), [
    { text: I18n.t("SignIn"), onPress: () => onSignIn?.() },
    { text: I18n.t("cancel"), onPress: () => onCancel?.() },
  ]);
}
