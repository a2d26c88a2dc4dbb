import { StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { clipboard } from "@/platform/clipboard";
import { TextField } from "@/ui-mobile/fields";
import { Loading } from "@/ui-mobile/loading";
import { useSnackbar } from "@/ui-mobile/overlay";
import { findCountry, PhoneInput } from "@/ui-mobile/phone-input";
import { ErrorLine } from "../shared/ErrorLine";
import { SignInFrame } from "../shared/SignInFrame";
import { SignInHeader } from "../shared/SignInHeader";
import { SubmitButton } from "../shared/SubmitButton";
import { AccountVerification } from "./AccountVerification";
import type { OtpConfirmProps } from "./models";
import { usePhoneReference } from "./usePhoneReference";

/**
 * Approximate number of characters per line. The field grows with longer addresses, so that learners can check the
 * whole address.
 */
const LINE = 36;

type PhoneState = ReturnType<typeof usePhoneReference>;
type StepProps = OtpConfirmProps & { phone: PhoneState };

/** Adds the calling code to a phone number that has none. The phone numbers of older accounts may lack it. */
const withCallingCode = (number: string, country: string) =>
  number && !number.startsWith("+") ? `${findCountry(country)?.callingCode ?? ""}${number}` : number;

/** Shows where the code will be sent: the account's e-mail address, or a phone number that the learner can enter. */
function Destination({ data, phone }: Pick<StepProps, "data" | "phone">) {
  const { t } = useTranslation("account");
  if (data.isEmailOtpType)
    return (
      <TextField
        label={t("email")}
        placeholder={t("emailPlaceholder")}
        defaultValue={data.userEmail}
        editable={false}
        multiline={data.userEmail.length > LINE}
        numberOfLines={Math.ceil(data.userEmail.length / LINE)}
      />
    );
  if (!data.isMobileOtptype) return null;
  return (
    <PhoneInput
      {...phone.field}
      defaultValue={withCallingCode(data.userMobileNumber, data.phoneInputInitialCountry)}
      initialCountry={data.phoneInputInitialCountry}
      disabled={data.isPhoneInputDisabled}
      placeholder={t("enterPhoneNumber")}
    />
  );
}

/** Clears the clipboard, because phones would offer to paste an old code from it. */
const emptyClipboard = () => void clipboard.copy("").catch(() => undefined);

function RequestStep({ data, callbacks, phone }: StepProps) {
  const { t } = useTranslation("account");
  const send = () => {
    emptyClipboard();
    callbacks.onRequestOtp(phone.reference);
  };
  return (
    <SignInFrame
      title={data.isMobileOtptype ? t("verifyMobile") : t("verifyEmailId")}
      onBack={callbacks.onExitFromOtpVerification}
      footer={<SubmitButton text={t("Send_OTP").toUpperCase()} onPress={send} />}
    >
      <SignInHeader
        text={
          data.isMobileVerified
            ? t("We_need_to_reverify_your_account_for_security")
            : t("Verify_your_account_by_login_through_OTP")
        }
      />
      <Destination data={data} phone={phone} />
      {data.isRequestOtpError && <ErrorLine text={data.authErrorMessage} />}
    </SignInFrame>
  );
}

/**
 * Verifies a phone number or an e-mail address with a one-time code. The learner first requests the code,
 * then enters it.
 */
export function OtpVerification({ data, callbacks }: OtpConfirmProps) {
  const { t } = useTranslation("account");
  const [showSnackbar] = useSnackbar();
  const phone = usePhoneReference();
  if (data.isSubmitOtpLoading)
    return (
      <View style={styles.full}>
        <Loading size="small" status="primary" useThemeBackground />
      </View>
    );
  if (!data.shouldAllowOtpVerification)
    return <RequestStep data={data} callbacks={callbacks} phone={phone} />;
  const notice = data.isMobileOtptype ? t("mobileNumberVerified") : t("emailVerified");
  const canEdit = data.isMobileOtptype && !data.isMobileVerified;
  return (
    <AccountVerification
      data={data}
      onBack={callbacks.onExitFromOtpVerification}
      onVerify={(code) => callbacks.onSubmitOtp(phone.reference, code, () => showSnackbar(notice))}
      onResend={() => callbacks.onRequestResendOtp(phone.reference)}
      onEdit={canEdit ? callbacks.onMobileNumberEdit : undefined}
    />
  );
}

const styles = StyleSheet.create({ full: { flex: 1 } });
