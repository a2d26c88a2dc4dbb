import { type StyleProp, StyleSheet, Text, type TextStyle } from "react-native";
import { glyphMap } from "./fonts/glyphMap";

interface IconFontProps {
  name: IconName;
  size?: number;
  color?: TextStyle["color"];
  /** `fontSize` and `color` in the style have priority over the props `size` and `color`. */
  style?: StyleProp<TextStyle>;
}

/**
 * The font's family name. The font files are in public/fonts. Phone apps contain them, and browsers load them with the
 * page.
 */
const ICON_FONT = "icomoon";
const DEFAULT_SIZE = 16;

export type IconName = keyof typeof glyphMap;

export const hasIcon = (name: string): name is IconName => Object.hasOwn(glyphMap, name);

/**
 * Checks an icon name from the school's configuration or from the server. Returns undefined if the font has no such
 * icon.
 */
export const iconNamed = (name?: string | null): IconName | undefined =>
  name && hasIcon(name) ? name : undefined;

const looks = new Map<string, TextStyle>();

/** Returns the text style for an icon's size and colour. The app uses only a few such styles, so they are cached. */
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

/**
 * Renders an icon of the icon font by name. `IconFont.hasIcon(name)` checks whether the font has an icon with this
 * name.
 */
export const IconFont = Object.assign(Glyph, { hasIcon });
