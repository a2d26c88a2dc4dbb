import type { ReactNode } from "react";
import type { TextStyle } from "react-native";
import { type StatusInput, Text, type TextProps } from "@/ui-mobile/text";
import { type ColorTheme, colorNamed, useKittenTheme } from "@/ui-mobile/theme";

export interface LinkProps {
  text?: ReactNode;
  onPress?: () => unknown;
  category?: TextProps["category"];
  /** A status such as "error". By default, the link has the school's link colour. */
  color?: StatusInput;
  cancelUnderLine?: boolean;
}

/** The theme's "link-color" is either a colour or the name of another colour token. */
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
