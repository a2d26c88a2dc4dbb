/*
 * Draws the form for choosing a new password. The first password is kept in state to rate it on
 * each change, while the values to check or send are read from both fields through their refs. The
 * hook returns the error of each field through data, and the message of a failed call appears
 * below the button. Submitting the first field from the keyboard leads to the second one, and from
 * there to submit.
 */
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { useCall } from "@/ui-mobile/calls";
import type { TextFieldHandle } from "@/ui-mobile/fields";
import { ErrorLine } from "../../shared/ErrorLine";
import { PasswordField } from "../../shared/PasswordField";
import { isPasswordTooWeak, passwordHint } from "../../shared/passwordHint";
import { SignInFrame } from "../../shared/SignInFrame";
import { SignInHeader } from "../../shared/SignInHeader";
import { StrengthMeter } from "../../shared/StrengthMeter";
import { SubmitButton } from "../../shared/SubmitButton";
import type { ResetPasswordProps } from "./useResetPassword";

function ResetPasswordForm({ data, callbacks, helpers }: ResetPasswordProps) {
  const { t } = useTranslation("account");
  const newField = useRef<TextFieldHandle>(null);
  const confirmField = useRef<TextFieldHandle>(null);
  const [password, setPassword] = useState("");
  const { message, isLoading, start } = useCall(callbacks.submitPassword);

  const rating = helpers.calculatePasswordEntropy(password);
  // Used for both the hint and isPasswordTooWeak, so that the text under the field and the
  // disabled button are based on the same password, strength and problem.
  const rated = { password, isNew: true, strength: rating.strength, problem: data.newPasswordErrorMsg };
  const isBlocked = isLoading || isPasswordTooWeak(rated);
  // Reads the fields at the moment of the call, because the confirmation isn't kept in state here.
  // A field that isn't mounted counts as an empty text.
  const readAll = () => ({
    newPassword: newField.current?.getValue() ?? "",
    confirmPassword: confirmField.current?.getValue() ?? "",
  });
  // The keyboard can call this even while the button is disabled. In that case nothing is sent,
  // and only the confirmation is checked, which shows or clears its error. Otherwise start runs
  // submitPassword, which checks both fields itself.
  const submit = () => {
    if (isBlocked) callbacks.checkConfirmPassword(readAll());
    else void start(readAll());
  };
  return (
    <View>
      <PasswordField
        ref={newField}
        label={t("newPassword")}
        placeholder={t("re_enter_new_password")}
        hint={passwordHint(rated, t)}
        isNew
        onChangeCallback={setPassword}
        onSubmitEditing={() => {
          // checkNewPassword stores the error and returns true only if there is none, so the focus
          // stays here until the new password is accepted.
          if (callbacks.checkNewPassword(readAll())) confirmField.current?.focus();
        }}
      />
      {password ? <StrengthMeter rating={rating} /> : null}
      <PasswordField
        ref={confirmField}
        label={t("confirmPassword")}
        placeholder={t("re_enter_confirm_password")}
        hint={{
          caption: data.confirmPasswordErrorMsg,
          status: data.confirmPasswordErrorMsg ? "error" : "basic",
          icon: iconConstants.alertCircular,
        }}
        isNew
        style={styles.next}
        onSubmitEditing={submit}
      />
      <View style={styles.submit}>
        <SubmitButton
          text={t("submit").toUpperCase()}
          isInProgress={isLoading}
          disabled={isBlocked}
          onPress={submit}
        />
        <ErrorLine text={message} />
      </View>
    </View>
  );
}

/** The form for a new password, which has to be typed twice. */
export function ResetPasswordTemplate(props: ResetPasswordProps) {
  const { t } = useTranslation("account");
  return (
    <SignInFrame title={t("resetPassword")} onBack={props.callbacks.navigateBack} leavesBackKey>
      <SignInHeader text={t("createPassword")} />
      <ResetPasswordForm {...props} />
    </SignInFrame>
  );
}

const styles = StyleSheet.create({
  next: { marginTop: 14 },
  submit: { marginTop: 20 },
});
