/*
 * Works out the styles of a button from the theme, appearance, status, size and disabled state.
 * `lookOf` first settles the four colours, and `buttonStyles` then combines them with the measures
 * of the size. The result has separate styles for the frame, the label, the pressed state and the
 * icons, which the button applies where they belong.
 */
import type { TextStyle, ViewStyle } from "react-native";
import { type ColorTheme, perTheme } from "@/ui-mobile/theme";
import type { Size, Status } from "./status";
import { bold } from "./typeface";

export type ButtonAppearance = "filled" | "outline" | "ghost";

const measures: Record<Size, { height: number; padding: number; fontSize: number; icon: number }> = {
  tiny: { height: 28, padding: 8, fontSize: 10, icon: 12 },
  small: { height: 36, padding: 12, fontSize: 12, icon: 16 },
  medium: { height: 44, padding: 16, fontSize: 14, icon: 20 },
  large: { height: 48, padding: 18, fontSize: 16, icon: 24 },
  giant: { height: 56, padding: 20, fontSize: 18, icon: 24 },
};
/**
 * An unknown size at runtime gets the medium measures, so callers can rely on a result.
 */
export const measureOf = (size: Size) => measures[size] ?? measures.medium;

/**
 * Parts that shouldn't be seen are "transparent" and not left out, so each look has all four
 * colours.
 */
interface Look {
  background: string;
  border: string;
  label: string;
  active: string;
}

/**
 * The pressed colour equals the background, so a press doesn't change the fill.
 */
const filled = (theme: ColorTheme, status: Status): Look => {
  const background = theme[`fill-${status}-color`];
  return { background, border: background, label: theme[`label-${status}-color`], active: background };
};

/**
 * Serves "outline" and "ghost", which differ only at rest: "ghost" shows just its label until it
 * is pressed.
 */
const seeThrough = (theme: ColorTheme, status: Status, hasBorder: boolean): Look => ({
  background: hasBorder ? theme[`color-${status}-transparent-default`] : "transparent",
  border: hasBorder ? theme[`color-${status}-transparent-default-border`] : "transparent",
  label: theme[`text-${status}-color`],
  active: theme[`color-${status}-transparent-active`],
});

/**
 * The status plays no part here. "filled" keeps a background, "outline" a background and a border,
 * and "ghost" neither.
 */
const disabled = (theme: ColorTheme, appearance: ButtonAppearance): Look => ({
  background: appearance === "ghost" ? "transparent" : theme["color-basic-transparent-disabled"],
  border: appearance === "outline" ? theme["color-basic-transparent-disabled-border"] : "transparent",
  label: theme["text-disabled-color"],
  active: "transparent",
});

const lookOf = (theme: ColorTheme, appearance: ButtonAppearance, status: Status, isDisabled: boolean) => {
  // Comes before the appearance is considered, so a disabled button never shows its status colour.
  if (isDisabled) return disabled(theme, appearance);
  return appearance === "filled"
    ? filled(theme, status)
    : seeThrough(theme, status, appearance === "outline");
};

export const buttonStyles = perTheme(
  (theme, appearance: ButtonAppearance, status: Status, size: Size, isDisabled: boolean) => {
    const look = lookOf(theme, appearance, status, isDisabled);
    const { height, padding, fontSize, icon } = measureOf(size);
    // The height is a minimum in both directions: a small button is at least 36 by 36, even with
    // only an icon, and grows with its content.
    const frame: ViewStyle = {
      flexDirection: "row",
      alignItems: "center",
      justifyContent: "center",
      gap: 8,
      minHeight: height,
      minWidth: height,
      paddingHorizontal: padding,
      paddingVertical: 4,
      borderColor: look.border,
      backgroundColor: look.background,
    };
    // Without `flexShrink`, a long label would push the accessories out of the frame instead of
    // wrapping or being cut.
    const label: TextStyle = { ...bold, fontSize, color: look.label, textAlign: "center", flexShrink: 1 };
    return {
      frame,
      label,
      active: { backgroundColor: look.active },
      icon: { width: icon, height: icon, tintColor: look.label } as ViewStyle,
    };
  },
);
