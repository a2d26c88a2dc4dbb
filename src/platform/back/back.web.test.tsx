/*
 * Checks that Escape needs two presses to reach a back handler while a text field has the focus.
 */
import { fireEvent, render } from "@testing-library/react";
import { TextInput } from "react-native";
import { back } from ".";

test("the first back press in a text field removes the focus, and the next one reaches the page", () => {
  const press = jest.fn(() => true);
  const remove = back.subscribe(press);
  const { getByRole } = render(<TextInput autoFocus />);
  const field = getByRole("textbox");
  expect(document.activeElement).toBe(field);
  // The first round only blurs the field. The second one starts at the body and calls the handler
  // once.
  for (const presses of [0, 1]) {
    fireEvent.keyDown(document.activeElement as Element, { key: "Escape" });
    expect(document.activeElement).toBe(document.body);
    expect(press).toHaveBeenCalledTimes(presses);
  }
  remove();
});
