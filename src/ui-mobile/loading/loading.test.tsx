/*
 * Renders the loading components under a theme in which every token resolves to its own name, so
 * an expected colour is written as a token instead of a palette value. The cases check how
 * `Loading` turns its size and status into spinner props, when its memo comparison lets a new
 * render through, and which width and colour `ProgressBar` gives its fill.
 */
import { render, screen } from "@testing-library/react-native";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { type ColorTheme, ColorThemeProvider, lightPalette } from "@/ui-mobile/theme";
import { Loading, PlainLoading, ProgressBar } from ".";

/**
 * The proxy answers each property read with the property's name, so `theme["color-danger-500"]` is
 * "color-danger-500".
 */
const theme = new Proxy(lightPalette, { get: (_, token) => token }) as unknown as ColorTheme;
const inTheme = (view: React.ReactNode) => <ColorThemeProvider theme={theme}>{view}</ColorThemeProvider>;
const spinner = () => screen.UNSAFE_getByType(ActivityIndicator).props;

test.each([
  [{}, { size: "small", color: "color-primary-500", animating: true }],
  [
    { size: "medium", status: "error" },
    { size: "small", color: "color-danger-500" },
  ],
  [
    { size: 40, status: "error", customColor: "#123456" },
    { size: 40, color: "#123456" },
  ],
])("a loader with the props %j has the matching size and colour", (props, expected) => {
  render(inTheme(<Loading {...props} />));
  expect(spinner()).toMatchObject(expected);
});

test("a loader renders again for a new message or `animating`, but not for a new style object", () => {
  const view = render(inTheme(<Loading message="Verifying payment" style={{ margin: 1 }} />));
  const drawn = screen.UNSAFE_getByType(PlainLoading).props;
  view.rerender(inTheme(<Loading message="Verifying payment" style={{ margin: 1 }} />));
  // When the comparison skips a render, React keeps the earlier props object, so `toBe` proves the
  // skip by identity. Equal content alone wouldn't.
  expect(screen.UNSAFE_getByType(PlainLoading).props).toBe(drawn);
  view.rerender(inTheme(<Loading message="Getting order details" animating={false} />));
  screen.getByText("Getting order details");
  expect(spinner().animating).toBe(false);
});

// At 120 the colour is that of the plain status again, because `ProgressBar` uses
// `statusForCompletion` at exactly 100.
test.each([
  [99, { width: "99%", backgroundColor: "color-info-500" }],
  [100, { width: "100%", backgroundColor: "color-success-500" }],
  [120, { width: "120%", backgroundColor: "color-info-500" }],
  [Number.NaN, { width: "0%" }],
])("a progress of %d has the matching width and colour", (percentage, expected) => {
  render(inTheme(<ProgressBar percentage={percentage} status="secondary" statusForCompletion="success" />));
  // The fill is the innermost and last `View` of the track, hence the last match.
  const [fill] = screen.getByRole("progressbar").findAllByType(View).slice(-1);
  expect(StyleSheet.flatten(fill.props.style)).toMatchObject(expected);
});
