import { useTranslation } from "@/i18n";
import { Illustration, type IllustrationProps } from "@/ui-mobile/images";

type PassedOn = "variant" | "svg" | "style" | "hideHead" | "hideBody";

export interface ErrorComponentProps extends Pick<IllustrationProps, PassedOn> {
  errorHead?: string;
  /** The reason for the error. If it isn't a string, a general message is shown. */
  errorBody?: unknown;
  /** Called when the learner presses the button to try again. Takes precedence over `primaryButtonAction`. */
  refresh?: () => unknown;
  primaryButtonAction?: () => unknown;
  buttonLabel?: string;
  primaryButtonText?: string;
  /** The second button is only shown in the variant "actionBar". */
  secondaryButtonAction?: () => unknown;
  secondaryButtonText?: string;
}

export function ErrorComponent(props: ErrorComponentProps) {
  const { errorHead, errorBody, refresh, primaryButtonAction, secondaryButtonAction } = props;
  const { buttonLabel, primaryButtonText, secondaryButtonText = "", ...rest } = props;
  const { t } = useTranslation("common");
  const primaryAction = refresh ?? primaryButtonAction;
  return (
    <Illustration
      variant={rest.variant}
      svg={rest.svg}
      style={rest.style}
      hideHead={rest.hideHead}
      hideBody={rest.hideBody}
      title={errorHead || t("crashError")}
      message={typeof errorBody === "string" && errorBody ? errorBody : t("payment:tryAgain")}
      showAction={Boolean(primaryAction || secondaryButtonAction)}
      showPrimaryButton={Boolean(primaryAction)}
      primaryButtonAction={primaryAction}
      primaryButtonText={buttonLabel || primaryButtonText || t("tryAgain")}
      showSecondaryButton={Boolean(secondaryButtonAction)}
      secondaryButtonAction={secondaryButtonAction}
      secondaryButtonText={secondaryButtonText}
    />
  );
}
