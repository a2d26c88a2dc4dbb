import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { TopNavigationAction } from "@/ui-mobile/controls";
import { Icon } from "@/ui-mobile/icons";

/**
 * "menu" is a button that opens the drawer. "up", "back" and "close" are buttons that leave the screen. Any other word
 * renders nothing.
 */
export type NavigationIcon = "menu" | "up" | "back" | "close" | (string & {});

interface NavigationActionProps {
  icon: NavigationIcon;
  appearance?: string;
  onPress?: () => unknown;
}

const glyphs = new Map<string, string>([
  ["menu", iconConstants.lines],
  ["up", iconConstants.arrowUp],
  ["back", iconConstants.arrowLeft],
  ["close", iconConstants.close],
]);

export function NavigationAction({ icon, appearance, onPress }: NavigationActionProps) {
  const { t } = useTranslation("common");
  const glyph = glyphs.get(icon);
  if (!glyph) return null;
  const labels: Record<string, string> = { menu: "Menu", close: t("close") };
  return (
    <TopNavigationAction
      accessibilityLabel={labels[icon] ?? t("goBack")}
      appearance={appearance === "control" ? "control" : "default"}
      hitSlop={48}
      icon={(offered) => <Icon name={glyph} {...offered} />}
      onPress={() => onPress?.()}
    />
  );
}
