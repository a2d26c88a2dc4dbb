/*
 * Shows the alerts for failed social sign-ins, each with one button that has to be pressed to
 * close it, and passes a provider's error to the crash reporter.
 */
import { crashReporter } from "@/core/log";
import { I18n } from "@/i18n";
import { Alert } from "@/ui-mobile/kit";

type Provider = "Google" | "Facebook" | "Github";

/**
 * These are functions, so that a title is translated when the alert is shown and not when the
 * module is loaded.
 */
const titles = {
  Google: () => I18n.t("Google"),
  Facebook: () => I18n.t("Facebook"),
  Github: () => "Github",
} satisfies Record<Provider, () => string>;

const oneButton = (title: string, text: string, button: string) =>
  Alert.alert(title, text, [{ text: button }], { cancelable: false });

/** Shows an alert for a provider's error that the learner can't fix. */
export function tellProviderFailed(provider: Provider, error?: unknown): void {
  if (error) crashReporter.notify(error);
  oneButton(
    titles[provider](),
    I18n.t("Common_error_message") + I18n.t("Contact_admin"),
    I18n.t("alert_ok_cta"),
  );
}

export const tellSignInFailed = (reason: string, button = I18n.t("alert_ok_cta")): void =>
  oneButton(I18n.t("Signin_failed_title"), reason, button);
