/*
 * Draws the page on which a learner asks for a new password, in one of two forms that depend on
 * the school's type of sign-in. With e-mail sign-in, the address goes from the field through
 * submit and useCall to callbacks.submitEmail, and the result comes back as a caption under the
 * field. With user names there is nothing to submit: the page shows a text and, if one is
 * configured, a support address. If neither flag is set, the frame stays empty.
 */
import { useRef, useState } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { useCall } from "@/ui-mobile/calls";
import { TextField, type TextFieldHandle } from "@/ui-mobile/fields";
import { Text } from "@/ui-mobile/text";
import { SignInFrame } from "../../shared/SignInFrame";
import { SignInHeader } from "../../shared/SignInHeader";
import { SubmitButton } from "../../shared/SubmitButton";
import type { ForgotPasswordProps } from "./useForgotPassword";

/**
 * Tells learners to contact the school. It is shown if they sign in with user names, because then only the school can
 * reset passwords.
 */
function AskTheSchool({ data, callbacks }: ForgotPasswordProps) {
  const { t } = useTranslation("account");
  return (
    <>
      <SignInHeader text={t("resetYourPassword")} description={t("please_contact_admin")} />
      {data.supportEmail ? (
        <Text
          status="secondary"
          role="link"
          onPress={callbacks.openSupportEmailContact}
          style={styles.contact}
        >
          {data.supportEmail}
        </Text>
      ) : null}
    </>
  );
}

function AskForMail({ data, callbacks }: ForgotPasswordProps) {
  const { t } = useTranslation("account");
  const field = useRef<TextFieldHandle>(null);
  // The trimmed address of the latest attempt. After a success the button offers to send again
  // while the trimmed field still equals this value, and returns to the normal label as soon as
  // the address differs.
  const [submitted, setSubmitted] = useState("");
  // Starts from the address that the field shows by default, so that submitting without an edit
  // sends that address and not an empty text.
  const [typed, setTyped] = useState(data.typedEmail);
  const { state, message, isLoading, start } = useCall(callbacks.submitEmail);
  const isSent = state === "success";
  const hasFailed = state === "error";
  const submit = async () => {
    // The keyboard can submit too, so a second call has to be stopped here while the first one is
    // running.
    if (isLoading) return;
    const email = typed.trim();
    setSubmitted(email);
    const ended = await start(email);
    // After a failure the field gets the focus again for a correction. The timeout delays this
    // until the current work is done, and the ref may be empty by then if the page has closed.
    if (ended.state === "success") Keyboard.dismiss();
    else setTimeout(() => field.current?.focus());
  };
  // Covers success and failure. It is only spread into the field in these two states, so before
  // the first result the field gets no caption from here.
  const outcome = {
    caption: isSent ? t("resetPasswordSuccess") : message,
    captionIconName: isSent ? iconConstants.checkCircle : iconConstants.alertCircular,
    status: isSent ? "success" : "error",
  };
  return (
    <>
      <SignInHeader text={t("resetYourPassword")} description={t("resetYourPasswordDes")} />
      <TextField
        ref={field}
        label={t("email")}
        placeholder={t("emailPlaceholder")}
        keyboardType="email-address"
        autoComplete="email"
        autoCapitalize="none"
        autoCorrect={false}
        autoFocus
        defaultValue={data.typedEmail}
        isRequired
        blurOnSubmit={false}
        captionWidth="90%"
        {...(isSent || hasFailed ? outcome : undefined)}
        onChangeCallback={setTyped}
        onSubmitEditing={submit}
      />
      <View style={styles.submit}>
        <SubmitButton
          text={isSent && typed.trim() === submitted ? "RE-SEND" : t("submit").toUpperCase()}
          isInProgress={isLoading}
          onPress={submit}
        />
      </View>
    </>
  );
}

export function ForgotPasswordTemplate(props: ForgotPasswordProps) {
  const { t } = useTranslation("account");
  const { data, callbacks } = props;
  return (
    <SignInFrame title={t("forgot_password")} onBack={callbacks.navigateBack}>
      {data.isAuthTypeUserName && <AskTheSchool {...props} />}
      {data.isAuthTypeEmail && <AskForMail {...props} />}
    </SignInFrame>
  );
}

const styles = StyleSheet.create({
  contact: { textAlign: "center" },
  submit: { marginTop: 20 },
});
