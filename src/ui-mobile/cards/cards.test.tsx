/*
 * Checks `cardLook` as a pure function against a table of appearances and surroundings, then
 * renders `AppUpdate` to check its message and its button.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { AppUpdate } from ".";
import { cardLook } from "./cardLook";

const android = { isDark: false, isIos: false };
const dark = { isDark: true, isIos: false };
const iphone = { isDark: false, isIos: true };

// Each row holds the appearance, the surroundings, and the expected `hasShadow` and
// `cardAppearance`. An outline in dark mode is expected to be "filled", because dark mode turns
// every appearance into "none" before the outline is considered.
test.each([
  ["elevated", android, true, "filled"],
  [undefined, android, true, "filled"],
  ["outline", android, false, "outline"],
  ["none", android, false, "filled"],
  ["elevated", dark, false, "filled"],
  ["outline", dark, false, "filled"],
  ["elevated", iphone, false, "outline"],
  ["filled", iphone, false, "outline"],
])("look of a card with the appearance %s and %j", (appearance, surroundings, hasShadow, cardAppearance) => {
  // `toMatchObject` ignores `isElevated`, which stays true for an elevated card on iOS although
  // the card has no shadow.
  expect(cardLook(appearance, surroundings)).toMatchObject({ hasShadow, cardAppearance });
});

test("an outdated app shows the reason and a button that opens the app store", () => {
  const navigateToAppStore = jest.fn();
  // The empty message must lead to the translated default text.
  const view = render(<AppUpdate navigateToAppStore={navigateToAppStore} updateMesssage="" />);
  screen.getByText("This App version is deprecated. Please upgrade to continue learning");
  view.rerender(<AppUpdate navigateToAppStore={navigateToAppStore} updateMesssage="New classrooms!" />);
  screen.getByText("New classrooms!");
  fireEvent.press(screen.getByText("Update"));
  expect(navigateToAppStore).toHaveBeenCalledTimes(1);
});
