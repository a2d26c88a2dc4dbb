/*
 * Draws the confirmation screen from finished data and reports presses through callbacks, keeping
 * no state of its own. A visitor gets only a spinner, while anyone else gets the instructions,
 * their address and the two buttons. Each button shows the progress of its own request, and a
 * failed check adds a line below them.
 */
import { StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { Loading } from "@/ui-mobile/loading";
import { Text } from "@/ui-mobile/text";
import { ErrorLine } from "../shared/ErrorLine";
import { SignInFrame } from "../shared/SignInFrame";
import { SignInHeader } from "../shared/SignInHeader";
import { SubmitButton } from "../shared/SubmitButton";
import type { EmailConfirmProps } from "./useEmailConfirmation";

/**
 * Asks the learner to follow the link in the confirmation mail, with buttons to check the status and to send
 * the mail again.
 */
export function EmailConfirmTemplate({ data, callbacks }: EmailConfirmProps) {
  const { t } = useTranslation("account");
  // This return must stay below the translation hook, because React needs the same hooks on each
  // render, even if the visitor's status changes while the screen is open.
  if (data.isVisitor)
    return (
      <View style={styles.full}>
        <Loading size="small" status="primary" useThemeBackground />
      </View>
    );
  // The error line is the same for each cause of a failed check. The hook shows a differing
  // message in a snackbar.
  return (
    <SignInFrame title={t("verifyEmailId")} onBack={callbacks.onExitFromEmailVerification}>
      <SignInHeader text={t("emailVerification")} description={t("pleaseVerify", { name: data.userEmail })} />
      <Text category="p2" appearance="hint" style={styles.hint}>
        {t("emailVerificationMessage")}
      </Text>
      <View style={styles.buttons}>
        <SubmitButton
          text={t("completedVerification").toUpperCase()}
          isInProgress={data.isChecking}
          style={styles.button}
          onPress={callbacks.onEmailVerificationComplete}
        />
        <SubmitButton
          appearance="outline"
          text={t("resendEmail").toUpperCase()}
          isInProgress={data.isResending}
          style={styles.button}
          onPress={callbacks.onResendEmail}
        />
      </View>
      {data.isCheckFailed && <ErrorLine text={t("verifyEmailAgain")} />}
    </SignInFrame>
  );
}

const styles = StyleSheet.create({
  full: { flex: 1 },
  hint: { textAlign: "center" },
  buttons: { gap: 12, marginTop: 28 },
  // The buttons fill the width of the form, because their labels are long.
  button: { width: "100%" },
});
