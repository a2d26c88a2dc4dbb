import { useTranslation } from "@/i18n";
import { Illustration, type IllustrationProps } from "@/ui-mobile/images";

export interface EmptyComponentProps extends Pick<IllustrationProps, "title" | "message" | "svg" | "style"> {
  /** Without it there is no button. */
  action?: () => unknown;
  actionText?: string;
}

/** Says that there is nothing here yet, and what one can do about it. */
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
