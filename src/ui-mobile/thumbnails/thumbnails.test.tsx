/*
 * Renders thumbnails and reads back their style, text, role and props. Heights are checked twice,
 * as the plain result of `heightOf` and as the style of the rendered `Image`, so a wrong
 * conversion between the two is noticed. The other tests follow a failed picture, a press and a
 * wrapped class component.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Component, createRef } from "react";
import { Image, StyleSheet } from "react-native";
import { baseThemeUi, type ThemeUi } from "@/ui-mobile/theme";
import { Thumbnail, WithThemeContextProvider } from ".";
import { heightOf } from "./frame";
import { initialsOf } from "./initialsOf";

// Each height is the width times the ratio's second number, divided by its first: 144 * 9 / 16 =
// 81.
test.each([
  [160, "16:9", 90],
  [144, "16:9", 81],
  [100, "4:3", 75],
  [48, "16:9", 27],
])("a thumbnail with a width of %i and the ratio %s has a height of %i", (width, ratio, height) => {
  expect(heightOf(width, ratio)).toBe(height);
  render(<Thumbnail width={width} ratio={ratio as "16:9"} source="https://a.school/a.png" />);
  // The height is in points, and must not be mistaken for a step of the theme's sizes. Step 27, for example,
  // is a length of 1128 points.
  expect(StyleSheet.flatten(screen.UNSAFE_getByType(Image).props.style).height).toBe(height);
});

// "A Tale" is first cut to "A" and "Ta", joined to "ATa", and then cut again to "AT".
test.each([
  ["Advanced Physics", 2, "Ad"],
  ["A Tale", 2, "AT"],
  ["Physics", 1, "P"],
  ["", 2, ""],
])("%s shortened to %i letters is %s", (title, count, initials) =>
  expect(initialsOf(title, count)).toBe(initials),
);

test("a person's initials replace a photo that can't be loaded", () => {
  render(<Thumbnail source="https://a.school/x.png" title="Lena" thumbnailDefaultTextCount={1} width={40} />);
  // Without this check, the test would also pass if the initials were visible from the start.
  expect(screen.queryByText("L")).toBeNull();
  fireEvent(screen.UNSAFE_getByType(Image), "error");
  screen.getByText("L");
});

test("a thumbnail with something to play is a button, even without a picture", () => {
  const play = jest.fn();
  render(<Thumbnail width={160} title="Light" thumbnailSource="lesson" onHandlePlay={play} />);
  fireEvent.press(screen.getByRole("button", { name: "Light" }));
  expect(play).toHaveBeenCalledTimes(1);
});

test("a wrapped class component gets the theme in place of its own prop, and the ref", () => {
  class Probe extends Component<{ name: string; theme?: ThemeUi }> {
    render = () => null;
  }
  const Wrapped = WithThemeContextProvider(Probe);
  // The ref of a class component holds its instance, so the test can read the props that `Probe`
  // received.
  const probe = createRef<Probe>();
  const own = { name: "a", theme: "mine" };
  render(<Wrapped {...own} forwardedRef={probe} />);
  expect(probe.current?.props).toMatchObject({ name: "a", theme: { card: baseThemeUi.card } });
});
