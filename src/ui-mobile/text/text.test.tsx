/*
 * Checks how status names become colour tokens, and how a button combines the theme, its props and
 * the caller's styles. The buttons are drawn with a theme whose colours are their own token names,
 * so an expected colour tells which token was used.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import {
  baseThemeUi,
  type ColorTheme,
  ColorThemeProvider,
  lightPalette,
  ThemeProvider,
} from "@/ui-mobile/theme";
import { Button, getMappedStatus, getMappedStatusForSpinner } from ".";

test('statuses are mapped to those of the colour tokens, and unknown ones to "primary"', () => {
  // "danger" is a token name but not one that screens use, and "toString" is inherited by every
  // object. Neither may pass as a known status.
  const names = ["secondary", "accent", "error", "basic", "danger", "toString", "", undefined];
  expect(names.map(getMappedStatus)).toEqual([
    ...["info", "warning", "danger", "basic"],
    ...["primary", "primary", "primary", "primary"],
  ]);
  expect(getMappedStatusForSpinner("accent")).toBe("color-warning-500");
});

/**
 * Returns the name of whatever token is asked for, whether or not the palette has it.
 */
const theme = new Proxy(lightPalette, { get: (_, token) => token }) as unknown as ColorTheme;
const scales = { ...baseThemeUi, button: { borderWidth: 2, borderRadius: 4 } };
const draw = (button: React.ReactNode) =>
  render(
    <ThemeProvider theme={scales}>
      <ColorThemeProvider theme={theme}>{button}</ColorThemeProvider>
    </ThemeProvider>,
  );

// The last case shows that a caller's border width wins over the 0 of a "ghost" button.
test.each([
  ["filled", {}, { borderWidth: 2, borderRadius: 4 }],
  ["ghost", {}, { borderWidth: 0, borderRadius: 4 }],
  ["ghost", { borderWidth: 3 }, { borderWidth: 3, borderRadius: 4 }],
] as const)("the border of a %s button with the style %j", (appearance, style, expected) => {
  draw(<Button text="Pay" appearance={appearance} style={style} />);
  expect(screen.getByRole("button", { name: "Pay" })).toHaveStyle(expected);
});

test("a button's label follows status, size and the given style, and `onPress` is called without arguments", () => {
  const onPress = jest.fn();
  draw(<Button text="Pay" size="large" appearance="outline" status="secondary" onPress={onPress} />);
  expect(screen.getByText("Pay")).toHaveStyle({ fontSize: 16, color: "text-info-color" });
  fireEvent.press(screen.getByText("Pay"));
  // One call with an empty argument list: the press event isn't passed on.
  expect(onPress.mock.calls).toEqual([[]]);

  // Removes the first button, so that "Pay" is found only once.
  screen.unmount();
  draw(<Button text="Pay" disabled textStyle={{ fontSize: 20 }} onPress={onPress} />);
  expect(screen.getByText("Pay")).toHaveStyle({ fontSize: 20, color: "text-disabled-color" });
  fireEvent.press(screen.getByText("Pay"));
  // The count is still 1 from the first button, so the disabled one didn't call `onPress`.
  expect(onPress).toHaveBeenCalledTimes(1);
});
