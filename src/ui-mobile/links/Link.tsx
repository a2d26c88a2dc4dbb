import type { ReactNode } from "react";
import type { TextStyle } from "react-native";
import { type StatusInput, Text, type TextProps } from "@/ui-mobile/text";
import { type ColorTheme, colorNamed, useKittenTheme } from "@/ui-mobile/theme";

export interface LinkProps {
  text?: ReactNode;
  onPress?: () => unknown;
  category?: TextProps["category"];
  /** A status; without one the school's own link colour shows. */
  color?: StatusInput;
  cancelUnderLine?: boolean;
}

/** A school's theme names the token whose colour its links have. */
function linkColorOf(theme: ColorTheme): TextStyle | undefined {
  const token = colorNamed(theme, "link-color");
  return token ? { color: colorNamed(theme, token) ?? token } : undefined;
}

export function Link({ text, onPress, category, color, cancelUnderLine }: LinkProps) {
  const theme = useKittenTheme();
  const line: TextStyle = { textDecorationLine: cancelUnderLine ? "none" : "underline" };
  return (
    <Text
      role="link"
      category={category}
      status={color}
      style={[line, !color && linkColorOf(theme)]}
      onPress={onPress && (() => onPress())}
    >
      {text}
    </Text>
  );
}
