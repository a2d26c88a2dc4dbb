/*
 * Checks which size and colour reach the icon font for plain icons, status icons and icon buttons.
 * Each table entry is rendered under a theme whose values are its token names, so an expectation
 * names the token that was chosen.
 */
import { render, screen } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { IconFont } from "@/assets";
import { baseThemeUi, type ColorTheme, ColorThemeProvider, lightPalette } from "@/ui-mobile/theme";
import { Icon } from "./Icon";
import { IconButton } from "./IconButton";
import { StatusIcon } from "./StatusIcon";

const size = baseThemeUi.sizes.iconSize;
/**
 * Returns the requested token itself as the colour: `color-success-500` has the value
 * "color-success-500".
 */
const theme = new Proxy(lightPalette, { get: (_, token) => token }) as unknown as ColorTheme;

/**
 * Each entry holds a title, an element and the expected font props. A given style replaces the
 * themed height, so the icon with only a tint has size 0. The last entry expects a colour that
 * isn't in the icons' tint table, because the button offers its own style.
 */
const icons: [string, ReactElement, object][] = [
  ["neutral", <Icon key="0" name="Bell" />, { size, color: "background-alternative-color-1" }],
  ["in its own colour", <Icon key="1" name="Bell" style={{ tintColor: "red" }} />, { size: 0, color: "red" }],
  [
    "of status accent",
    <StatusIcon key="2" name="Bell" status="accent" />,
    { size, color: "color-warning-500" },
  ],
  [
    "of status control",
    <StatusIcon key="3" name="Bell" status="control" />,
    { color: "color-control-active" },
  ],
  [
    "of an unknown status",
    <StatusIcon key="4" name="Bell" status="danger" />,
    { color: "color-primary-500" },
  ],
  ["of no status", <StatusIcon key="5" name="Bell" />, { color: "background-alternative-color-1" }],
  [
    "whose status wins over the style",
    <StatusIcon key="6" name="Bell" status="success" color="" style={{ height: 9, tintColor: "red" }} />,
    { size: 9, color: "color-success-500" },
  ],
  [
    "whose colour wins over the status",
    <StatusIcon key="7" name="Bell" status="error" color="#000" />,
    { color: "#000" },
  ],
  [
    "of a button with a status",
    <IconButton key="8" name="Bell" appearance="ghost" status="error" />,
    { color: "text-danger-color" },
  ],
];

// The match is partial, so entries without `size` leave the size unchecked.
test.each(icons)("an icon %s", (_, icon, expected) => {
  render(<ColorThemeProvider theme={theme}>{icon}</ColorThemeProvider>);
  expect(screen.UNSAFE_getByType(IconFont).props).toMatchObject(expected);
});
