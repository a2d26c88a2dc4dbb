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
  /**
   * Heading level for screen readers: 1 for a page's title, 2 for its sections, and 3 for headings inside a section.
   */
  level?: 1 | 2 | 3;
  ref?: Ref<NativeText>;
}

const plainColors = {
  default: "text-basic-color",
  alternative: "text-alternate-color",
  hint: "text-hint-color",
} as const;

const colorOf = (theme: ColorTheme, status: Status, appearance: TextAppearance) =>
  theme[status === "basic" ? plainColors[appearance] : (`text-${status}-color` as const)];

/**
 * Keeps a single line next to the picture or icon of its row. By default, a text in a right-to-left script, such as
 * Arabic, would be aligned to the right.
 */
const line = { textAlign: "left" } as const;

const stylesOf = perTheme(
  (theme, category: Category, status: Status, appearance: TextAppearance, isLine: boolean) => ({
    text: {
      ...(typefaces[category] ?? typefaces.p1),
      ...(isLine && line),
      color: colorOf(theme, status, appearance),
    },
  }),
);

export function Text({ category = "p1", status, appearance, level = 2, style, ...rest }: TextProps) {
  const { text } = stylesOf(
    useKittenTheme(),
    category,
    status ? getMappedStatus(status) : "basic",
    appearance || "default",
    rest.numberOfLines === 1,
  );
  const heading = rest.role === "heading" && { "aria-level": level };
  return <NativeText allowFontScaling={false} {...heading} {...rest} style={style ? [text, style] : text} />;
}
