/*
 * Renders an icon in the theme colour of its status, unless an explicit colour is given.
 */
import type { StatusInput } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { Icon, type IconProps } from "./Icon";
import { tintOf } from "./tints";

export interface StatusIconProps extends IconProps {
  status?: StatusInput;
  /** A colour that replaces the colour of the icon's status. */
  color?: string;
}

export function StatusIcon({ name, status, color, style }: StatusIconProps) {
  const theme = useKittenTheme();
  const height = useTheme().theme.sizes.iconSize;
  // An empty string counts as no colour and as no status, hence `||`.
  const tintColor = color || theme[tintOf(status || "basic")];
  // The tint comes last, so it wins over a `tintColor` in `style`.
  return <Icon name={name} style={[style ?? { height }, { tintColor }]} />;
}
