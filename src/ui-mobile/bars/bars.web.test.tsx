/*
 * Renders components of the bars into a DOM and checks that presses reach the right callbacks with
 * the right values. The lock screen is found by its English texts, so a changed translation breaks
 * that test.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { Text } from "@/ui-mobile/text";
import { SchoolLock, TouchableListItem } from ".";

test("pressing a country's row selects the country", () => {
  const choose = jest.fn();
  render(
    ["India", "Nepal"].map((name) => (
      <TouchableListItem key={name} itemType={{ name }} onPress={choose}>
        <Text>{name}</Text>
      </TouchableListItem>
    )),
  );
  fireEvent.click(screen.getByText("Nepal"));
  // Comparing all calls also shows that India's row stayed silent and that no press event was
  // passed along.
  expect(choose.mock.calls).toEqual([[{ name: "Nepal" }]]);
});

test("a learner can contact support or sign out while the school is locked", () => {
  const openSupport = jest.fn();
  const onUserSignOut = jest.fn();
  render(<SchoolLock openSupport={openSupport} onUserSignOut={onUserSignOut} />);
  // `getByText` throws if the text is missing, so this is a check in itself.
  screen.getByText("You can't access your contents right now, please contact admin.");
  fireEvent.click(screen.getByRole("button", { name: "Contact Admin" }));
  expect([openSupport.mock.calls.length, onUserSignOut.mock.calls.length]).toEqual([1, 0]);
  fireEvent.click(screen.getByRole("button", { name: "Sign Out" }));
  expect([openSupport.mock.calls.length, onUserSignOut.mock.calls.length]).toEqual([1, 1]);
});
