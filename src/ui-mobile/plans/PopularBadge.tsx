/*
 * Shows the translated word for a popular plan as a small badge, with a text colour that `labelOn`
 * derives from the badge's background.
 */
import { useTranslation } from "@/i18n";
import { Badge } from "@/ui-mobile/pricing";
import { labelOn, useKittenTheme } from "@/ui-mobile/theme";

export function PopularBadge() {
  const { t } = useTranslation("common");
  const colors = useKittenTheme();
  const bgColor = colors["color-warning-500"];
  const textColor = labelOn(colors, bgColor);
  return (
    <Badge value={t("popular")} size="tiny" shape="rounded" category="label" {...{ bgColor, textColor }} />
  );
}
