import { type StyleProp, StyleSheet, Text, type TextStyle } from "react-native";
import { glyphMap } from "./fonts/glyphMap";

interface IconFontProps {
  name: IconName;
  size?: number;
  color?: TextStyle["color"];
  /** Its `fontSize` and `color` win over `size` and `color`. */
  style?: StyleProp<TextStyle>;
}

/** The fonts themselves lie in public/fonts: phones have them from their build, browsers from the page. */
const ICON_FONT = "icomoon";
const DEFAULT_SIZE = 16;

export type IconName = keyof typeof glyphMap;

export const hasIcon = (name: string): name is IconName => Object.hasOwn(glyphMap, name);

/** For a name that the school or the platform gives: only a glyph of the font is one. */
export const iconNamed = (name?: string | null): IconName | undefined =>
  name && hasIcon(name) ? name : undefined;

const looks = new Map<string, TextStyle>();

/** A school has few sizes and colours of glyphs: each pair is made into a style sheet once. */
function lookOf(fontSize: number, color: TextStyle["color"]): TextStyle {
  const key = `${fontSize} ${String(color)}`;
  const known = looks.get(key);
  if (known) return known;
  const { look } = StyleSheet.create({ look: { fontSize, lineHeight: fontSize, color } });
  looks.set(key, look);
  return look;
}

function Glyph({ name, size = DEFAULT_SIZE, color, style }: IconFontProps) {
  const { fontSize = size, color: ownColor = color, ...more } = StyleSheet.flatten(style) ?? {};
  return (
    <Text
      aria-hidden
      allowFontScaling={false}
      selectable={false}
      style={[lookOf(fontSize, ownColor), more, styles.glyph]}
    >
      {hasIcon(name) ? String.fromCodePoint(glyphMap[name]) : ""}
    </Text>
  );
}

const styles = StyleSheet.create({
  glyph: { fontFamily: ICON_FONT, fontWeight: "normal", fontStyle: "normal", includeFontPadding: false },
});

/** Draws a glyph of the icon font by its name; `IconFont.hasIcon(name)` tells whether there is one. */
export const IconFont = Object.assign(Glyph, { hasIcon });
