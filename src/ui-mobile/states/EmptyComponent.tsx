import { useTranslation } from "@/i18n";
import { Illustration, type IllustrationProps } from "@/ui-mobile/images";

export interface EmptyComponentProps extends Pick<IllustrationProps, "title" | "message" | "svg" | "style"> {
  /** Called when the button is pressed. If `action` isn't set, there is no button. */
  action?: () => unknown;
  actionText?: string;
}

/** A message in place of an empty list. It can have a button, for example to sign in or to go back. */
export function EmptyComponent({ action, actionText, ...rest }: EmptyComponentProps) {
  const { t } = useTranslation("account");
  return (
    <Illustration
      svg={rest.svg}
      title={rest.title}
      message={rest.message}
      style={rest.style}
      showAction={Boolean(action)}
      showPrimaryButton={Boolean(action)}
      primaryButtonAction={action}
      primaryButtonText={actionText || t("signIn")}
    />
  );
}
