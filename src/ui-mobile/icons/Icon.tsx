import type { StyleProp } from "react-native";
import type { IconStyle } from "@/assets";
import { Icon as ControlIcon } from "@/ui-mobile/controls";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { NEUTRAL_TINT } from "./tints";

export interface IconProps {
  name: string;
  /** `height` is the glyph's size; a `tintColor` wins over the neutral one. */
  style?: StyleProp<IconStyle>;
  pack?: string;
}

/** Height of an icon that is given no style at all. */
export const useIconHeight = (): IconStyle => ({ height: useTheme().theme.sizes.iconSize });

export function Icon({ name, style, pack }: IconProps) {
  const tintColor = useKittenTheme()[NEUTRAL_TINT];
  const height = useIconHeight();
  return <ControlIcon name={name} pack={pack} style={[{ tintColor }, style ?? height]} />;
}
