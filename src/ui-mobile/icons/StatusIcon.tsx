import { Icon as ControlIcon } from "@/ui-mobile/controls";
import type { StatusInput } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { type IconProps, useIconHeight } from "./Icon";
import { tintOf } from "./tints";

export interface StatusIconProps extends IconProps {
  status?: StatusInput;
  /** Wins over the colour of the status. */
  color?: string;
}

export function StatusIcon({ name, status, color, style }: StatusIconProps) {
  const theme = useKittenTheme();
  const height = useIconHeight();
  const tintColor = color || theme[tintOf(status || "basic")];
  return <ControlIcon name={name} style={[style ?? height, { tintColor }]} />;
}
