/*
 * Builds the text style for each text category from one of two base styles, regular or bold, and a
 * font size. The base styles are chosen once, when the module loads. Where `isAndroidDevice` is
 * true, they hold only a font family, and otherwise also a weight.
 */
import type { TextStyle } from "react-native";
import { fontStack } from "@/platform/font-stack";
import { fontNames, isAndroidDevice } from "@/ui-mobile/theme";

export type Category =
  "h1" | "h2" | "h3" | "h4" | "h5" | "h6" | "s1" | "s2" | "p1" | "p2" | "c1" | "c2" | "label";

// Each font file contains one weight. If a `fontWeight` were set as well, Android would make the letters artificially
// bolder.
export const regular: TextStyle = isAndroidDevice
  ? { fontFamily: fontStack(fontNames.regularFont) }
  : { fontFamily: fontNames.regularFont, fontWeight: "400" };
export const bold: TextStyle = isAndroidDevice
  ? { fontFamily: fontStack(fontNames.boldFont) }
  : { fontFamily: fontNames.boldFont, fontWeight: "700" };

/**
 * Each entry copies its base style, so `c2` and `label` are equal but separate objects.
 */
export const typefaces: Record<Category, TextStyle> = {
  h1: { ...bold, fontSize: 36 },
  h2: { ...bold, fontSize: 32 },
  h3: { ...bold, fontSize: 30 },
  h4: { ...bold, fontSize: 26 },
  h5: { ...bold, fontSize: 22 },
  h6: { ...bold, fontSize: 18 },
  s1: { ...bold, fontSize: 15 },
  s2: { ...bold, fontSize: 13 },
  p1: { ...regular, fontSize: 15 },
  p2: { ...regular, fontSize: 13 },
  c1: { ...regular, fontSize: 12 },
  c2: { ...bold, fontSize: 12 },
  label: { ...bold, fontSize: 12 },
};
