/*
 * Draws the form for changing the password: the current password, the new one with its strength,
 * and a confirmation. Values, checks and sending live in `useModifyPassword`, and the components
 * here only pass on input and show the result. The keyboard's submit key leads from field to field
 * and finally sends the form, just as the button does.
 */
import { StyleSheet, View } from "react-native";
import { PasswordField, passwordHint, StrengthMeter } from "@/auth";
import { useTranslation } from "@/i18n";
import { Text } from "@/ui-mobile/text";
import { FormPage, SendButton } from "../FormPage";
import { useModifyPassword } from "./useModifyPassword";

/**
 * Only the new password gets a hint about its quality. The other two fields share this empty one.
 */
const noHint = { caption: "", status: "basic" } as const;

/**
 * The name given to `form.type` decides which value a field changes. The fields lock while a
 * request is running, so the input can't drift from what was sent. The strength meter stays away
 * until something has been typed as the new password.
 */
function PasswordForm({ form }: { form: ReturnType<typeof useModifyPassword> }) {
  const { t } = useTranslation("account");
  const { fields, rated, isSending } = form;
  return (
    <>
      <PasswordField
        label={t("oldPassword")}
        hint={noHint}
        isNew={false}
        autoFocus
        disabled={isSending}
        onChangeCallback={form.type("current")}
        onSubmitEditing={() => fields.password.current?.focus()}
      />
      <View>
        <PasswordField
          ref={fields.password}
          label={t("newPassword")}
          hint={passwordHint(rated, t)}
          isNew
          disabled={isSending}
          onChangeCallback={form.type("password")}
          onSubmitEditing={() => fields.confirmation.current?.focus()}
        />
        {rated.password ? <StrengthMeter rating={form.rating} /> : null}
      </View>
      <PasswordField
        ref={fields.confirmation}
        label={t("confirmPassword")}
        hint={noHint}
        isNew
        disabled={isSending}
        onChangeCallback={form.type("confirmation")}
        onSubmitEditing={() => {
          fields.confirmation.current?.blur();
          // This bypasses the button and its `disabled` state, so it relies on `submit` ignoring
          // the call while the form is blocked.
          form.submit();
        }}
      />
    </>
  );
}

/** Lets a learner who knows the current password choose a new one. */
export function ModifyPasswordScreen() {
  const { t } = useTranslation("account");
  const form = useModifyPassword();
  return (
    <FormPage title={t("resetPassword")}>
      <PasswordForm form={form} />
      <SendButton
        text={t("submit")}
        isSending={form.isSending}
        disabled={form.isBlocked}
        onPress={form.submit}
      />
      {form.message ? (
        <Text role="alert" status="error" style={styles.message}>
          {form.message}
        </Text>
      ) : null}
    </FormPage>
  );
}

const styles = StyleSheet.create({ message: { textAlign: "center" } });
