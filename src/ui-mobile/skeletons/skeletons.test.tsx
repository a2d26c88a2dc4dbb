/*
 * Tests how many tiles the live class placeholder draws for a given screen width, and which
 * colours the hook picks for a mode and a theme.
 */
import { render, screen } from "@testing-library/react-native";
import { Dimensions } from "react-native";
import { moderateScale } from "@/ui-mobile/sizes";
import { type ColorTheme, ColorThemeProvider, TavorProvider } from "@/ui-mobile/theme";
import { LiveClassAlertSkeletonLoader } from ".";
import { Shape } from "./Shimmer";
import { useColorBasedOnColorModeChosen } from "./useColorBasedOnColorModeChosen";

// Exactly two tile widths give two tiles. One unit less gives one, because the count is cut off,
// not rounded.
test.each([
  [2 * moderateScale(160), 2],
  [2 * moderateScale(160) - 1, 1],
])("on a screen with a width of %f, the placeholder has %i live classes below the title", (width, tiles) => {
  // `moderateScale` read the window when its module loaded, so this mock changes the count of
  // tiles but not their size.
  jest.spyOn(Dimensions, "get").mockReturnValue({ width, height: 800, scale: 1, fontScale: 1 });
  render(<LiveClassAlertSkeletonLoader />);
  expect(screen.UNSAFE_getAllByType(Shape)).toHaveLength(1 + tiles);
});

// An empty theme tests the fallback colours, the last row the theme's own.
test.each([
  [false, {}, ["#EDF1F7", "#E4E9F2"]],
  [true, {}, ["#222B45", "#1A2138"]],
  [true, { "color-basic-800": "navy", "color-basic-900": "black" }, ["navy", "black"]],
])("placeholder colours with dark mode %s and the theme %j", (isDarkMode, theme, expected) => {
  let colors: readonly string[] = [];
  // A hook can only run inside a component, so this one passes the result out through `colors`.
  const Probe = () => {
    colors = useColorBasedOnColorModeChosen();
    return null;
  };
  render(
    <TavorProvider tavorCtx={{ isDarkMode }}>
      <ColorThemeProvider theme={theme as ColorTheme}>
        <Probe />
      </ColorThemeProvider>
    </TavorProvider>,
  );
  expect(colors).toEqual(expected);
});
