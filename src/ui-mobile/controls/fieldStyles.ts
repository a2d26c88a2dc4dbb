import { StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { regular, type Status } from "@/ui-mobile/text";
import { perTheme } from "@/ui-mobile/theme";

export type FieldSize = "small" | "medium" | "large";

const heights: Record<FieldSize, number> = { small: 36, medium: 44, large: 52 };

/** Styles that text inputs, selects and date pickers share. */
export const fieldStyles = perTheme((theme, status: Status, size: FieldSize, isDisabled: boolean) => {
  const isPlain = status === "basic";
  const line = theme[isPlain ? "border-field-color" : (`color-${status}-default` as const)];
  const text: TextStyle = {
    ...regular,
    flex: 1,
    fontSize: size === "small" ? 13 : 15,
    // The usual colour for disabled text would be too pale to read the field's value.
    color: theme[isDisabled ? "text-hint-color" : "text-basic-color"],
  };
  return {
    box: {
      flexDirection: "row",
      alignItems: "center",
      gap: 8,
      minHeight: heights[size] ?? heights.medium,
      paddingHorizontal: 12,
      borderWidth: 1,
      borderRadius: 4,
      borderColor: isDisabled ? theme["color-basic-transparent-disabled-border"] : line,
      backgroundColor: theme["background-basic-color-1"],
    },
    focused: { borderColor: theme[isPlain ? "color-primary-default" : (`color-${status}-focus` as const)] },
    text,
    // The frame already shows the focus, so the browser's own outline is hidden. Browsers ignore `outlineWidth` with
    // their default outline style, so `outlineStyle` is set, too.
    input: {
      ...text,
      alignSelf: "stretch",
      paddingVertical: 8,
      paddingHorizontal: 0,
      outlineWidth: 0,
      outlineStyle: "solid",
    },
    // On phones a multiline field grows with its text by default. Browsers need `fieldSizing`.
    growing: { textAlignVertical: "top", fieldSizing: "content" } as TextStyle,
    placeholder: { color: theme["text-hint-color"] },
    icon: { width: 20, height: 20, tintColor: theme["text-hint-color"] } as ViewStyle,
  };
});

/**
 * Minimum height for a number of text lines. `numberOfLines` can't be used for this: in browsers it is a fixed height,
 * and on Android the maximum height.
 */
export const tallStyle = (lines: number): TextStyle => ({
  textAlignVertical: "top",
  minHeight: 16 + 19 * lines,
});

const isPlacing = (property: string) =>
  /^(margin.*|flex|flexGrow|flexShrink|flexBasis|alignSelf|position|top|left|right|bottom|zIndex|display|width|minWidth|maxWidth)$/.test(
    property,
  );

/** Splits the style of a field: layout properties apply to the whole field, all others to its frame. */
export function splitStyle(style: unknown): { place: ViewStyle; frame: ViewStyle } {
  const entries = Object.entries(StyleSheet.flatten(style as ViewStyle) ?? {});
  return {
    place: Object.fromEntries(entries.filter(([property]) => isPlacing(property))),
    frame: Object.fromEntries(entries.filter(([property]) => !isPlacing(property))),
  };
}
