import { useImperativeHandle, useRef, useState } from "react";
import { useTranslation } from "@/i18n";
import { findCountry, PhoneInput, type PhoneInputHandle } from "@/ui-mobile/phone-input";
import { withPlus } from "../profile/learnerAnswers";
import type { AnswerFieldProps } from "./AnswerField";

const COUNTRY = "IN";

/**
 * Returns the initial number: the learner's answer, or else the account's phone number. A calling code is added if the
 * account's number has none.
 */
export function startingNumber(answer: string, accountMobile: string | null): string {
  const isAccounts = !answer || answer === withPlus(accountMobile);
  if (!isAccounts || !accountMobile || accountMobile.startsWith("+")) return answer || (accountMobile ?? "");
  return `${findCountry(COUNTRY)?.callingCode ?? "+"}${accountMobile}`;
}

export function PhoneAnswer({ data, hold }: AnswerFieldProps) {
  const { t } = useTranslation("account");
  const phone = useRef<PhoneInputHandle>(null);
  // Computed only once, so that a number that the learner has cleared doesn't come back.
  const [start] = useState(() =>
    startingNumber(String(data.currentFieldDefaultValue), data.sharedUserMobileNum),
  );
  useImperativeHandle(hold, () => ({
    getValue: () => phone.current?.getValue() ?? "",
    getFullPhoneNumber: () => phone.current?.getFullPhoneNumber() ?? "",
  }));
  return (
    <PhoneInput
      phoneInputVariant="withref"
      forwardRef={phone}
      initialCountry={COUNTRY}
      defaultValue={start}
      placeholder={t("enterNumber")}
      isRefused={data.currentFieldValidationCaption !== ""}
      disabled={data.isMobileVerified || data.currentFieldConfig?.isReadOnly}
    />
  );
}
