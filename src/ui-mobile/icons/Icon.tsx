import type { StyleProp } from "react-native";
import type { IconName, IconStyle, IconsPack } from "@/assets";
import { Icon as ControlIcon } from "@/ui-mobile/controls";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { NEUTRAL_TINT } from "./tints";

export interface IconProps {
  name: IconName;
  /** `height` is the glyph's size; a `tintColor` wins over the neutral one. */
  style?: StyleProp<IconStyle>;
  /** There is one pack. */
  pack?: typeof IconsPack.name;
}

/** Height of an icon that is given no style at all. */
export const useIconHeight = (): IconStyle => ({ height: useTheme().theme.sizes.iconSize });

export function Icon({ name, style }: IconProps) {
  const tintColor = useKittenTheme()[NEUTRAL_TINT];
  const height = useIconHeight();
  return <ControlIcon name={name} style={[{ tintColor }, style ?? height]} />;
}
