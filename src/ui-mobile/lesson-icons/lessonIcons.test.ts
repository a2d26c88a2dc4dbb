/*
 * Checks the choices behind tiles and icons without rendering: what a tile shows, how a lesson's
 * kind is drawn and named, and how an unknown kind of post looks.
 */
import { hasIcon, iconConstants } from "@/assets";
import { loadPageTexts, t } from "@/i18n";
import { type ColorTheme, lightPalette } from "@/ui-mobile/theme";
import { getIcons, getLessonTypeText, getPostTypeItemRenderer } from ".";
import { pictureOf } from "./pictureOf";

// The expected lesson names come from `t`, so the texts have to be loaded first.
beforeAll(loadPageTexts);

/**
 * Has an icon and a title, so a row that adds an address shows which of the three wins.
 */
const all = { iconName: "Gift", title: "Physics" };

test.each([
  [
    { ...all, address: "https://a.school/a.svg?v=2" },
    { kind: "svg", address: "https://a.school/a.svg?v=2" },
  ],
  [
    { ...all, address: "https://a.school/a.png" },
    { kind: "bitmap", address: "https://a.school/a.png" },
  ],
  [
    { ...all, address: "https://a.school/a.PNG" },
    { kind: "glyph", name: "Gift" },
  ],
  [
    { iconName: "No-such-glyph", title: "Physics" },
    { kind: "letter", letter: "P" },
  ],
  [
    { iconName: null, title: "" },
    { kind: "letter", letter: "" },
  ],
])("a tile for %j shows %j", (content, picture) => expect(pictureOf(content, hasIcon)).toEqual(picture));

// Kinds may arrive as strings: "15" is converted to 15. "soon" becomes NaN, which matches no kind,
// so the default icon and the name "video" are used.
test.each([
  ["15", "quorin", "Code challenge"],
  [10, "Video", "video"],
  [7, "Video", "live"],
  [14, "Alert-circular", "video"],
  ["soon", "Alert-circular", "video"],
])("a lesson of kind %p has the icon %s and is called %s", (kind, icon, name) => {
  // `getIcons` returns a key, which `iconConstants` turns into the icon's name.
  expect([iconConstants[getIcons(kind)], getLessonTypeText(kind, t)]).toEqual([icon, name]);
});

test("a post of an unknown kind has a gift icon on the info colours", () => {
  const { icon, bgColor } = getPostTypeItemRenderer("slide_type", lightPalette as ColorTheme);
  expect([icon, ...bgColor]).toEqual([
    "gift",
    lightPalette["color-info-400"],
    lightPalette["color-info-500"],
  ]);
});
