import { ActivityIndicator, type ActivityIndicatorProps } from "react-native";
import { useTranslation } from "@/i18n";

/** The turning sign, which says by itself what it means. */
export function BusySign(props: ActivityIndicatorProps) {
  const { t } = useTranslation("common");
  return <ActivityIndicator {...props} accessibilityLabel={props.accessibilityLabel || t("loading")} />;
}
