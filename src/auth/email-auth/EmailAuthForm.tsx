/*
 * Shows the fields and buttons for signing in or signing up by e-mail address or user name. The
 * text fields keep their own contents, which `readAll` collects through refs when a callback needs
 * them. Only the password is also copied into state, because its strength, hint and the blocked
 * state have to change while the learner types. All decisions about requests and screens are left
 * to the callbacks, and error messages come back through `data`.
 */
import { useEffect, useState } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { TextField, type TextFieldProps } from "@/ui-mobile/fields";
import { Button } from "@/ui-mobile/text";
import { ErrorLine } from "../shared/ErrorLine";
import { PasswordField } from "../shared/PasswordField";
import { isPasswordTooWeak, passwordHint } from "../shared/passwordHint";
import { StrengthMeter } from "../shared/StrengthMeter";
import { SubmitButton } from "../shared/SubmitButton";
import { SwitchRow } from "../shared/SwitchRow";
import type { EmailAuthProps } from "./models";
import { useEmailAuthForm } from "./useEmailAuthForm";

/**
 * `blurOnSubmit: false` keeps the keyboard open when the return key is pressed, so it doesn't
 * close and reopen between two fields. The form closes it explicitly where no field follows.
 */
const textual = { autoCapitalize: "none", autoCorrect: false, blurOnSubmit: false } as const;

/** The field for the user name or the e-mail address, depending on how learners sign in at this school. */
function IdentifierField({ data, ...rest }: Pick<EmailAuthProps, "data"> & TextFieldProps) {
  const { t } = useTranslation("account");
  const { emailErrorMsg, userNameErrorMsg } = data.errorMessages;
  const isByName = data.shouldAuthenticateWithUserName;
  // Either message marks the field as wrong, but the caption shows only the one that fits the kind
  // of identifier in use.
  const hasProblem = Boolean(emailErrorMsg || userNameErrorMsg);
  return (
    <TextField
      {...textual}
      label={isByName ? t("userName") : t("email")}
      placeholder={isByName ? t("userNamePlaceholder") : t("emailPlaceholder")}
      keyboardType={isByName ? "default" : "email-address"}
      autoComplete={isByName ? "username" : "email"}
      returnKeyType="next"
      isRequired
      autoFocus
      caption={isByName ? userNameErrorMsg : emailErrorMsg}
      captionIconName={hasProblem ? iconConstants.alertCircular : undefined}
      status={hasProblem ? "error" : "basic"}
      {...rest}
    />
  );
}

/**
 * Offers the change to the opposite mode. A school that restricts sign-ups gets no link at all,
 * since there is no sign-up form to go to.
 */
function OtherScreen({ data, callbacks }: Pick<EmailAuthProps, "data" | "callbacks">) {
  const { t } = useTranslation("account");
  if (data.isSignUpRestricted) return null;
  return data.isSignUpMode ? (
    <SwitchRow question={t("alreadyHaveAccount")} answer={t("SIGN_IN")} onPress={callbacks.goToSignIn} />
  ) : (
    <SwitchRow question={t("dontHaveAccount")} answer={t("SIGN_UP")} onPress={callbacks.goToSignUp} />
  );
}

/**
 * Closes the keyboard when an error appears, so that the error is visible. If the school doesn't allow sign-ups, the
 * sign-up screen is replaced by the sign-in screen.
 */
function useFormRules({ data, callbacks }: EmailAuthProps) {
  const { authErrorMessage, isSignUpMode, isSignUpRestricted } = data;
  useEffect(() => {
    // The effect depends on the message itself. It runs again when the text changes, for example
    // when a new attempt clears it and then fails with the same words.
    if (authErrorMessage) Keyboard.dismiss();
  }, [authErrorMessage]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once, when the form opens
  useEffect(() => {
    if (isSignUpMode && isSignUpRestricted) callbacks.goToSignIn();
  }, []);
}

export function EmailAuthForm(props: EmailAuthProps) {
  const { data, callbacks, helpers } = props;
  const { isSignUpMode, shouldShowReferralCode, onAuthSubmitProgress: isInProgress } = data;
  const { t } = useTranslation("account");
  const form = useEmailAuthForm();
  // A copy for the rating only. What gets submitted comes from `readAll`, not from this state.
  const [password, setPassword] = useState("");
  useFormRules(props);

  const rating = helpers.calculatePasswordEntropy(password);
  const problem = data.errorMessages.passwordErrorMsg;
  // The hint and the check for weakness get the same object, so both judge the same password, mode
  // and error message.
  const rated = { password, isNew: isSignUpMode, strength: rating.strength, problem };
  // True while a request is running or the password is too weak. It disables the button, stops
  // `submit` and is passed on to `onPasswordSubmit`, so the ways to submit follow the same rule.
  const isBlocked = isInProgress || isPasswordTooWeak(rated);
  const submit = () => {
    // The disabled button isn't enough, because the return key in the referral code field calls
    // `submit` directly.
    if (isBlocked) return;
    Keyboard.dismiss();
    callbacks.onAuthSubmit(form.readAll());
  };
  const submitPassword = () => {
    // With a referral code field, the password isn't the last field, so the keyboard stays open
    // for the next one.
    if (!shouldShowReferralCode) Keyboard.dismiss();
    // Called even when the form is blocked, so that the learner learns what is wrong with the
    // password.
    callbacks.onPasswordSubmit(form.readAll(), isBlocked);
  };
  return (
    <View>
      <IdentifierField
        data={data}
        ref={data.shouldAuthenticateWithUserName ? form.userNameRef : form.emailRef}
        onSubmitEditing={() => callbacks.onEmailOrUserNameSubmit(form.readAll(), form.passwordRef)}
      />
      <View style={styles.next}>
        <PasswordField
          ref={form.passwordRef}
          label={t("password")}
          placeholder={t("passwordPlaceholder")}
          hint={passwordHint(rated, t)}
          isNew={isSignUpMode}
          onChangeCallback={setPassword}
          onSubmitEditing={submitPassword}
        />
        {isSignUpMode && password ? <StrengthMeter rating={rating} /> : null}
      </View>
      {shouldShowReferralCode && (
        <TextField
          {...textual}
          ref={form.referralCodeRef}
          label={t("referral_code")}
          placeholder={t("referralCodePlaceholder")}
          defaultValue={data.referralCode ?? ""}
          style={styles.next}
          onSubmitEditing={submit}
        />
      )}
      {!isSignUpMode && (
        <View style={styles.forgot}>
          <Button
            size="small"
            appearance="ghost"
            text={t("forgotPassword")}
            style={styles.flush}
            onPress={() => callbacks.onForgotPassword(form.readAll())}
          />
        </View>
      )}
      <View style={styles.submit}>
        <SubmitButton
          text={isSignUpMode ? t("SIGN_UP") : t("SIGN_IN")}
          isInProgress={isInProgress}
          disabled={isBlocked}
          onPress={submit}
        />
        <ErrorLine text={data.authErrorMessage} />
      </View>
      <OtherScreen data={data} callbacks={callbacks} />
    </View>
  );
}

const styles = StyleSheet.create({
  next: { marginTop: 14 },
  forgot: { alignItems: "flex-end", marginTop: 4 },
  // Aligns the end of the button's text with the fields.
  flush: { marginRight: -12 },
  submit: { marginTop: 20, marginBottom: 12 },
});
