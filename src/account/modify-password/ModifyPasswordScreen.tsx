import { ScrollView, StyleSheet, View } from "react-native";
import { PasswordField, passwordHint, StrengthMeter } from "@/auth";
import { useTranslation } from "@/i18n";
import { navigateBack, useBackKey } from "@/navigation";
import { Layout } from "@/ui-mobile/controls";
import { KeyboardFrame } from "@/ui-mobile/keyboard";
import { Loading } from "@/ui-mobile/loading";
import { Button, Text } from "@/ui-mobile/text";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import { useModifyPassword } from "./useModifyPassword";

const Busy = () => <Loading size="tiny" status="control" />;
const noHint = { caption: "", status: "basic" } as const;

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
          form.submit();
        }}
      />
    </>
  );
}

/** Where a learner who knows the password chooses another one. */
export function ModifyPasswordScreen() {
  const { t } = useTranslation("account");
  const form = useModifyPassword();
  const leave = () => {
    if (!form.isSending) navigateBack();
    return true;
  };
  useBackKey(leave);
  return (
    <Layout level="4" style={styles.page}>
      <KeyboardFrame>
        <TopNavBar title={t("resetPassword")} navigationAction={leave} />
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.body}>
          <PasswordForm form={form} />
          <Button
            size="large"
            text={t("submit")}
            disabled={form.isBlocked}
            accessoryRight={form.isSending ? Busy : undefined}
            onPress={form.submit}
          />
          {form.message ? (
            <Text role="alert" status="error" style={styles.message}>
              {form.message}
            </Text>
          ) : null}
        </ScrollView>
      </KeyboardFrame>
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  body: { padding: 16, gap: 16 },
  message: { textAlign: "center" },
});
