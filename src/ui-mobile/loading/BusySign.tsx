import { ActivityIndicator, type ActivityIndicatorProps } from "react-native";
import { useTranslation } from "@/i18n";

/** A spinner with a label for screen readers. */
export function BusySign(props: ActivityIndicatorProps) {
  const { t } = useTranslation("common");
  return <ActivityIndicator {...props} accessibilityLabel={props.accessibilityLabel || t("loading")} />;
}
