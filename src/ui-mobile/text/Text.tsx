import type { Ref } from "react";
import { Text as NativeText, type TextProps as NativeTextProps } from "react-native";
import { type ColorTheme, perTheme, useKittenTheme } from "@/ui-mobile/theme";
import { getMappedStatus, type Status, type StatusInput } from "./status";
import { type Category, typefaces } from "./typeface";

export type TextAppearance = "default" | "alternative" | "hint";

export interface TextProps extends NativeTextProps {
  category?: Category;
  status?: StatusInput;
  appearance?: TextAppearance;
  ref?: Ref<NativeText>;
}

const plainColors = {
  default: "text-basic-color",
  alternative: "text-alternate-color",
  hint: "text-hint-color",
} as const;

const colorOf = (theme: ColorTheme, status: Status, appearance: TextAppearance) =>
  theme[status === "basic" ? plainColors[appearance] : (`text-${status}-color` as const)];

const stylesOf = perTheme((theme, category: Category, status: Status, appearance: TextAppearance) => ({
  text: { ...(typefaces[category] ?? typefaces.p1), color: colorOf(theme, status, appearance) },
}));

export function Text({ category = "p1", status, appearance, style, ...rest }: TextProps) {
  const { text } = stylesOf(
    useKittenTheme(),
    category,
    status ? getMappedStatus(status) : "basic",
    appearance || "default",
  );
  return <NativeText allowFontScaling={false} {...rest} style={style ? [text, style] : text} />;
}
