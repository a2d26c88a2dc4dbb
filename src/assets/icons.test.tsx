/*
 * Checks that icon names and the font's glyphs fit together, and that `IconPack` derives the
 * glyph's size and colour from its style.
 */
import { render, screen } from "@testing-library/react-native";
import { StyleSheet } from "react-native";
import { glyphMap } from "./fonts/glyphMap";
import selection from "./fonts/selection.json";
import { hasIcon } from "./IconFont";
import { IconPack, type IconStyle } from "./IconPack";

test("each icon name has its own glyph in the font", () => {
  // A set drops repeated code points, so its size falls below the number of names if two names
  // share a glyph.
  expect(new Set(Object.values(glyphMap)).size).toBe(Object.keys(glyphMap).length);
  expect(selection.icons.filter(({ icon }) => !icon.paths.join("").startsWith("M"))).toEqual([]);
  expect(glyphMap["Pinned-outline"]).toBe(59902);
});

// Ordinary objects inherit `toString` and `__proto__`, so a plain `in` check on the map would
// accept both.
test.each(["", "arrow-left", "toString", "__proto__"])("%p isn't an icon name", (name) => {
  expect(hasIcon(name)).toBe(false);
});

/**
 * Each row has a title, the style passed in, and the properties expected at least, as
 * `toMatchObject` ignores additional ones.
 */
const sizes: [string, IconStyle | undefined, object][] = [
  ["the height", { height: 24, tintColor: "red" }, { fontSize: 24, color: "red" }],
  ["the font size without a height", { fontSize: 20 }, { fontSize: 20, lineHeight: 20 }],
  [
    "the font size over the height",
    { height: 24, fontSize: 20, color: "blue", tintColor: "red" },
    { fontSize: 20, color: "blue" },
  ],
  ["nothing for a style without a size", { margin: 4 }, { fontSize: 0, margin: 4 }],
  ["its own size without a style", undefined, { fontSize: 16 }],
];

test.each(sizes)("the size of an icon: %s", (_, style, expected) => {
  render(<IconPack name="Bell" style={style} />);
  const glyph = screen.getByText(String.fromCodePoint(glyphMap.Bell), { includeHiddenElements: true });
  expect(StyleSheet.flatten(glyph.props.style)).toMatchObject({ fontFamily: "icomoon", ...expected });
});
