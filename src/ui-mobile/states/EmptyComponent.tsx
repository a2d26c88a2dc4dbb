import { useTranslation } from "@/i18n";
import { Illustration, type IllustrationProps } from "@/ui-mobile/images";

export interface EmptyComponentProps extends Pick<IllustrationProps, "title" | "message" | "svg" | "style"> {
  /** Called when the button is pressed. If `action` isn't set, there is no button. */
  action?: () => unknown;
  actionText?: string;
}

/** Shown in place of an empty list. The button can lead to a screen where the learner finds something for the list. */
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
