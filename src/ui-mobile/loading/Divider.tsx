/*
 * Draws a separator line from a list of styles, in which later entries override earlier ones.
 * Colour and thickness come first, then corners and margins or width, and the caller's `style`
 * comes last, so it can replace any of them.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { getMappedStatus, type StatusInput } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";

export interface DividerProps {
  status?: StatusInput;
  size?: "tiny" | "small" | (string & {});
  shape?: "rounded" | (string & {});
  /**
   * "middle" has a margin on both sides, "inset" is `insetWidth` wide and at the right, and any other word gives the
   * full width.
   */
  variant?: "middle" | "inset" | "full-bleed" | (string & {});
  /**
   * Has an effect only if `variant` is "inset".
   */
  insetWidth?: ViewStyle["width"];
  style?: StyleProp<ViewStyle>;
}

export function Divider(props: DividerProps) {
  const { status = "basic", size = "tiny", shape = "rounded", variant = "middle", insetWidth } = props;
  const colors = useKittenTheme();
  const { sx } = useTheme();
  const backgroundColor = colors[`color-${getMappedStatus(status)}-transparent-active`];
  // Any size other than "small" gives the thin line of 1 point, including words that aren't listed
  // in the type.
  const line: ViewStyle = { height: size === "small" ? 2 : 1, backgroundColor };
  return (
    <View
      role="separator"
      style={[
        line,
        sx({ borderRadius: shape === "rounded" ? 1 : 0 }),
        variant === "middle" && sx({ marginHorizontal: 4 }),
        variant === "inset" && { width: insetWidth, alignSelf: "flex-end" },
        props.style,
      ]}
    />
  );
}
