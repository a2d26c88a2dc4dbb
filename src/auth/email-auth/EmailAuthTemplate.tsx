/*
 * Lays out the whole e-mail screen: a frame with title and back button, a header, the form and a
 * footer. It holds no state; `isSignUpMode` picks the texts, and the props go on to the form
 * unchanged.
 */
import { AuthTypes } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { AuthButton } from "../shared/AuthButton";
import { SignInFrame } from "../shared/SignInFrame";
import { SignInHeader } from "../shared/SignInHeader";
import { TermsLine } from "../shared/TermsLine";
import { EmailAuthForm } from "./EmailAuthForm";
import type { EmailAuthProps } from "./models";

export function EmailAuthTemplate(props: EmailAuthProps) {
  const { data, callbacks } = props;
  const { isSignUpMode } = data;
  const { t } = useTranslation("account");
  // The chat button needs both the school's setting and its number. The line about the terms is
  // shown in both modes.
  const footer = (
    <>
      {data.shouldShowWhatsAppChat && (
        <AuthButton
          socialMediaType={AuthTypes.WHATSAPP}
          label={t("chatWithUs")}
          onPress={callbacks.onChatToWhatsApp}
        />
      )}
      <TermsLine type={isSignUpMode ? t("signup") : t("signin")} onPress={callbacks.onTermsAndConditions} />
    </>
  );
  return (
    <SignInFrame
      title={isSignUpMode ? t("signUpButton") : t("signIn")}
      onBack={callbacks.backToPreviousPage}
      footer={footer}
    >
      <SignInHeader text={isSignUpMode ? t("signUpHeaderText") : t("signInHeaderText")} />
      <EmailAuthForm {...props} />
    </SignInFrame>
  );
}
