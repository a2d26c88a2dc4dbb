/*
 * These tests render `Link`, `ListSelector` and `Tag` inside the theme providers and check the
 * styles, roles and calls that result. The first two tests use a theme that answers with token
 * names, so an expected colour such as "text-danger-color" shows which token was chosen. The tag
 * test uses the real dark theme instead, because a contrast can only be computed from real
 * colours.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import {
  type ColorTheme,
  ColorThemeProvider,
  contrast,
  getDarkColorTheme,
  lightPalette,
  TavorProvider,
} from "@/ui-mobile/theme";
import { Link, ListSelector, Tag } from ".";

/**
 * Every token resolves to its own name, except "link-color", which names another token.
 * `linkColorOf` therefore has to make a second lookup, and "color-info-600" then resolves to
 * itself.
 */
const theme = new Proxy(lightPalette, {
  get: (_, token) => (token === "link-color" ? "color-info-600" : token),
}) as unknown as ColorTheme;

test("a link has the school's link colour, unless a status is given", () => {
  render(
    <ColorThemeProvider theme={theme}>
      <Link text="Rules" />
      <Link text="Change Plan" color="accent" cancelUnderLine />
    </ColorThemeProvider>,
  );
  expect(screen.getByText("Rules")).toHaveStyle({ color: "color-info-600", textDecorationLine: "underline" });
  expect(screen.getByText("Change Plan")).toHaveStyle({
    color: "text-warning-color",
    textDecorationLine: "none",
  });
});

// Each case gives the props, the word for the action and the colour of the title.
// `shouldShowError` is set in all three, but the title is only red while `selectedValue` is
// missing, so the third case expects the basic colour.
test.each([
  [{}, "Add", "text-danger-color"],
  [{ isSelectorLabel: true }, "Select", "text-danger-color"],
  [{ selectedValue: "12 Hill Road" }, "Change", "text-basic-color"],
])("a required selector with the props %j", (props, action, color) => {
  const onPress = jest.fn();
  const selector = (disabled: boolean) => (
    <ColorThemeProvider theme={theme}>
      <ListSelector
        {...props}
        label="Address"
        isRequired
        shouldShowError
        disabled={disabled}
        onPress={onPress}
      />
    </ColorThemeProvider>
  );
  // While the row is disabled, the action's text is still rendered but has `aria-hidden`, so the
  // query doesn't find it. The row also has no role then, which is why there is no button.
  const view = render(selector(true));
  expect(screen.getByText("Address*")).toHaveStyle({ color });
  expect(screen.queryByText(action)).toBeNull();
  expect(screen.queryByRole("button")).toBeNull();
  view.rerender(selector(false));
  screen.getByText(action);
  fireEvent(screen.getByRole("button"), "click");
  // One call with an empty argument list: the selector calls `onPress` without handing on the
  // press event.
  expect(onPress.mock.calls).toEqual([[]]);
});

test("a tag is readable in dark mode and changes its background when it is selected", () => {
  const colors = getDarkColorTheme();
  const tag = (isSelected: boolean) => (
    <TavorProvider tavorCtx={{ isDarkMode: true }}>
      <ColorThemeProvider theme={colors}>
        <Tag title="free" isSelected={isSelected} onSelect={jest.fn()} style={{ marginRight: 0 }} />
      </ColorThemeProvider>
    </TavorProvider>
  );
  const view = render(tag(false));
  const ground = colors["color-basic-600"];
  expect(screen.getByRole("button")).toHaveStyle({ backgroundColor: ground });
  // The text's style is a nested array. It is flattened and merged below, with later entries
  // winning, to read the colour that applies in the end.
  const words = screen.getByText("free").props.style.flat(3).filter(Boolean);
  expect(contrast(Object.assign({}, ...words).color, ground)).toBeGreaterThanOrEqual(4.5);
  view.rerender(tag(true));
  expect(screen.getByRole("button")).toHaveStyle({ backgroundColor: colors["color-basic-1000"] });
});
