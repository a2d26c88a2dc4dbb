/*
 * Renders components of this folder and checks them through what a learner can see or press, and
 * the radio group also through its ref. Elements are mostly found by their English texts, so these
 * must be loaded before the first test. Where a test calls `rerender`, the component stays
 * mounted, which shows how a changed prop acts on it.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { createRef } from "react";
import { Image } from "react-native";
import { loadPageTexts } from "@/i18n";
import {
  EmptyComponent,
  FileChooser,
  ProfileThumbnail,
  RadioButtons,
  type RadioButtonsHandle,
  type RadioItem,
  ToggleWithLabel,
} from ".";

beforeAll(loadPageTexts);

// Modals fade in with an animation, which runs on timers.
jest.useFakeTimers();

/**
 * The hidden item sits in the middle, so "High" is the second visible radio but has index 2.
 */
const items: RadioItem[] = [
  { key: "low", label: "Low" },
  { key: "auto", label: "Auto", hidden: true },
  { key: "high", label: "High" },
];
/**
 * One boolean for each visible radio, so the three items above give two values.
 */
const chosen = () => screen.getAllByRole("radio").map((radio) => radio.props.accessibilityState.checked);

test("a radio group counts hidden items in its indexes, and its ref returns the selected item", () => {
  const group = createRef<RadioButtonsHandle<RadioItem>>();
  const report = jest.fn();
  render(<RadioButtons ref={group} items={items} defaultValue={0} onChangeCallback={report} />);
  expect(chosen()).toEqual([true, false]);
  fireEvent.press(screen.getByText("High"));
  expect(report.mock.calls).toEqual([[items[2], 2]]);
  expect(group.current?.getValue()).toBe(items[2]);
  // The handle changes state outside an event, so `act` is needed to apply the update before the
  // check.
  act(() => group.current?.setValue(0));
  expect([chosen(), group.current?.getValue()]).toEqual([[true, false], items[0]]);
  act(() => group.current?.removeAll());
  expect([chosen(), group.current?.getValue()]).toEqual([[false, false], undefined]);
  // Still the one call from the press: `setValue` and `removeAll` don't report.
  expect(report).toHaveBeenCalledTimes(1);
});

test("a radio group follows a new default, and an invalid default selects nothing", () => {
  // With three items, 9 is outside 0 to 2 and becomes -1.
  render(<RadioButtons items={items} defaultValue={9} />);
  expect(chosen()).toEqual([false, false]);
  screen.rerender(<RadioButtons items={items} defaultValue={2} />);
  expect(chosen()).toEqual([false, true]);
});

test("a switch follows a change of its initial state", () => {
  render(<ToggleWithLabel label="News by e-mail" initialState />);
  screen.rerender(<ToggleWithLabel label="News by e-mail" initialState={false} />);
  expect(screen.getByRole("switch").props.accessibilityState.checked).toBe(false);
});

test("the file sheet reports the selected source, and doesn't report that it was closed", () => {
  const [choose, close] = [jest.fn(), jest.fn()];
  render(<FileChooser shouldShowFileChooser onFileChooseModeSelected={choose} onFileChooserClose={close} />);
  // The prop `shouldShowFileChooser` stays true, so the sheet is still there for all three
  // presses.
  for (const source of ["Camera", "Gallery/Photos", "File manager"])
    fireEvent.press(screen.getByText(source));
  expect(choose.mock.calls).toEqual([[2], [3], [1]]);
  expect(close).not.toHaveBeenCalled();
});

test.each([
  ["https://a.school/asha.png", true],
  ["/asha.png", false],
  ["asha.png", false],
  ["", false],
  [null, false],
])("the profile picture %p is shown: %s", (imgUrl, isShown) => {
  const open = jest.fn();
  render(<ProfileThumbnail imgUrl={imgUrl} onThumbnailPress={open} />);
  expect(screen.UNSAFE_queryAllByType(Image).length > 0).toBe(isShown);
  // The same label finds the picture and the icon, so each row of the table tests the press too.
  fireEvent.press(screen.getByLabelText("Profile"));
  expect(open).toHaveBeenCalledTimes(1);
});

test("an empty state only has a button if there is an action", () => {
  render(<EmptyComponent title="No courses" actionText="Explore" />);
  expect(screen.queryByText("Explore")).toBeNull();
  const signIn = jest.fn();
  // Without `actionText`, the button is expected to fall back to "Sign In".
  screen.rerender(<EmptyComponent title="No courses" action={signIn} />);
  fireEvent.press(screen.getByText("Sign In"));
  expect(signIn).toHaveBeenCalledTimes(1);
});
