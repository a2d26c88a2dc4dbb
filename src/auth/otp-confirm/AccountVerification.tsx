/*
 * Draws the step in which the learner types the one-time code. AccountVerification holds the typed
 * text and passes it on from the footer's button, while the field for e-mail codes can also submit
 * its own text from the keyboard. Both ways go through the same check for a running request before
 * the code reaches onVerify.
 */
import { useState } from "react";
import { OtpSentType } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { OtpInput, TextField } from "@/ui-mobile/fields";
import { ErrorLine } from "../shared/ErrorLine";
import { SignInFrame } from "../shared/SignInFrame";
import { SignInHeader } from "../shared/SignInHeader";
import { CodeBar } from "./CodeBar";
import type { OtpConfirmData } from "./models";

const SHORTEST_CODE = 4;

interface AccountVerificationProps {
  data: OtpConfirmData;
  onBack: () => void;
  onVerify: (code: string) => void;
  onResend: () => void;
  /** Returns to the phone number field. Undefined if the learner can't change the number. */
  onEdit?: () => void;
}

/** Text that names the e-mail address or phone number to which the code was sent. */
function useSentence({ isMobileOtptype, isMobileVerified, ...data }: OtpConfirmData) {
  const { t } = useTranslation("account");
  const { userEmail, userMobileNumber } = data;
  if (!isMobileOtptype) return t("emailOtpResendMessage", { userEmail });
  // Any way of sending other than ON_CALL is described as an SMS, so a value such as "text" needs
  // no case of its own.
  const values = { userMobileNumber, otpSentType: data.otpSentType === OtpSentType.ON_CALL ? "call" : "sms" };
  // A confirmed number gets the sentence without an edit hint. This must match OtpVerification,
  // which passes no onEdit in that case.
  return isMobileVerified
    ? t("mobileOtpResendMessageWithoutEdit", values)
    : t("mobileOtpResendMessage", values);
}

interface CodeFieldProps {
  isMobile: boolean;
  onChange: (code: string) => void;
  onSubmit: (code: string) => void;
}

/** Codes sent to a phone have six digits; those sent by e-mail can be longer. */
function CodeField({ isMobile, onChange, onSubmit }: CodeFieldProps) {
  const { t } = useTranslation("account");
  const label = t("mobileVerificationOtp");
  // The phone field has no submit handler, so a phone code is only sent with the button in the
  // footer.
  if (isMobile) return <OtpInput label={label} pinCount={6} onCodeChanged={onChange} />;
  return (
    <TextField
      label={label}
      isRequired
      autoFocus
      keyboardType="number-pad"
      textContentType="oneTimeCode"
      autoComplete="one-time-code"
      blurOnSubmit={false}
      onChangeCallback={onChange}
      onSubmitEditing={({ nativeEvent }) => {
        if (nativeEvent.text.length > SHORTEST_CODE) onSubmit(nativeEvent.text);
      }}
    />
  );
}

/** Form for the one-time code, with a button to request another one. */
export function AccountVerification(props: AccountVerificationProps) {
  const { data, onBack, onVerify, onResend, onEdit } = props;
  const { t } = useTranslation("account");
  const [code, setCode] = useState("");
  // The button is disabled during a request, but the keyboard can still submit. This check drops
  // such a second submission. The code is a parameter because the keyboard passes the text of its
  // event, whereas the button passes the state.
  const verify = (typed: string) => {
    if (!data.isUnderWay) onVerify(typed);
  };
  const footer = (
    <CodeBar
      data={data}
      isBlocked={code.length < SHORTEST_CODE}
      onResend={onResend}
      onVerify={() => verify(code)}
    />
  );
  // The JSX below calls the hook useSentence, so an early return above this line would change the
  // order of hooks and break rendering.
  return (
    <SignInFrame
      title={data.isMobileOtptype ? t("verifyMobile") : t("verifyEmailId")}
      onBack={onBack}
      footer={footer}
    >
      <SignInHeader
        text={data.isMobileOtptype ? t("mobileVerification") : t("emailVerification")}
        description={useSentence(data)}
        onDescriptionPress={onEdit}
      />
      <CodeField isMobile={data.isMobileOtptype} onChange={setCode} onSubmit={verify} />
      {data.isAuthApiFailed && <ErrorLine text={data.authErrorMessage} />}
      {!data.shouldOtpResendCount && <ErrorLine text={t("max_otp_resend_times_exceeded")} />}
    </SignInFrame>
  );
}
