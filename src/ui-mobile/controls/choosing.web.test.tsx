/*
 * Tests a select, a calendar and a menu through roles, keys and focus, as a keyboard or screen
 * reader user meets them. Small host components hold the state that the select and the menu expect
 * from their parent. `press` sends keys to the focused element, so the result of a key depends on
 * where the previous step left the focus.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { useState } from "react";
import { Button } from "@/ui-mobile/text";
import { Calendar } from "./Calendar";
import { MenuItem } from "./MenuItem";
import { OverflowMenu } from "./OverflowMenu";
import { Select } from "./Select";
import { SelectItem } from "./SelectItem";

const press = (key: string) => {
  // Stored before the key goes down, because `keydown` may move the focus. The `keyup` still goes
  // to the same element.
  const target = document.activeElement ?? document.body;
  fireEvent.keyDown(target, { key });
  fireEvent.keyUp(target, { key });
};
const focused = () => document.activeElement?.textContent;

const countries = ["India", "Nepal", "Norway"];

function CountryField({ onChoose }: { onChoose: (row: number) => void }) {
  const [row, setRow] = useState(1);
  const choose = (index: number) => {
    setRow(index);
    onChoose(index);
  };
  return (
    <Select label="Country" value={countries[row]} selectedIndex={row} onSelect={choose}>
      {countries.map((name) => (
        <SelectItem key={name} title={name} />
      ))}
    </Select>
  );
}

test("a select can be used by keyboard and has the focus again after a choice", async () => {
  const onChoose = jest.fn();
  render(<CountryField onChoose={onChoose} />);
  const field = screen.getByRole("combobox", { name: "Country" });
  act(() => field.focus());
  press("ArrowDown");
  await screen.findByRole("listbox");
  // The list can appear before it has the focus, so this waits. Nepal is the row selected at
  // first.
  await waitFor(() => expect(focused()).toBe("Nepal"));
  press("ArrowDown");
  expect(focused()).toBe("Norway");
  // From the last row, index 2, the focus wraps to the first.
  press("ArrowDown");
  expect(focused()).toBe("India");
  // The search starts after the focused row: from India, the first "n" finds Nepal and the second
  // Norway.
  press("n");
  press("n");
  expect(focused()).toBe("Norway");
  press("Enter");
  await waitFor(() => expect(screen.queryByRole("listbox")).toBeNull());
  // One call, with index 2: moving the focus alone chooses nothing.
  expect(onChoose.mock.calls).toEqual([[2]]);
  expect(document.activeElement).toBe(field);
  expect(field.textContent).toContain("Norway");
});

test("a calendar marks the selected day, month and year for screen readers", () => {
  // `Date` counts months from 0, so the selected day is 4 March 1997.
  const [min, max] = [new Date(1990, 0, 1), new Date(2000, 0, 1)];
  render(<Calendar date={new Date(1997, 2, 4)} min={min} max={max} onSelect={jest.fn()} />);
  const chosen = () => screen.getAllByRole("button", { pressed: true }).map(({ textContent }) => textContent);
  expect(chosen()).toEqual(["4"]);
  // After this click the day is no longer among the pressed buttons, and the year is the only one.
  fireEvent.click(screen.getByRole("button", { name: "March 1997" }));
  expect(chosen()).toEqual(["1997"]);
});

function LessonMenu({ onDelete }: { onDelete: () => void }) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const anchor = () => <Button onPress={() => setOpen(true)}>More</Button>;
  return (
    <OverflowMenu anchor={anchor} visible={isOpen} onSelect={close} onBackdropPress={close}>
      <MenuItem title="Share" />
      <MenuItem title="Delete" onPress={onDelete} />
    </OverflowMenu>
  );
}

test("a menu closes on Escape without a choice, and runs a chosen item once", async () => {
  const onDelete = jest.fn();
  render(<LessonMenu onDelete={onDelete} />);
  const more = screen.getByRole("button", { name: "More" });
  fireEvent.click(more);
  await screen.findByRole("menu");
  press("Escape");
  await waitFor(() => expect(screen.queryByRole("menu")).toBeNull());
  expect(onDelete).not.toHaveBeenCalled();

  fireEvent.click(more);
  fireEvent.click(await screen.findByRole("menuitem", { name: "Delete" }));
  await waitFor(() => expect(screen.queryByRole("menu")).toBeNull());
  // The item has its own `onPress` and the menu an `onSelect`. One click must run the item's
  // handler once and close the menu.
  expect(onDelete).toHaveBeenCalledTimes(1);
});
