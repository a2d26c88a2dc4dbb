/*
 * Checks how the date picker and the select hold a value while their props change, and which
 * changes reach the callbacks. User choices are made by pressing visible text, form changes by
 * calling the handle inside `act`.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { createRef } from "react";
import { DatePicker, type DatePickerHandle } from "./DatePicker";
import { Select, type SelectHandle, type SelectOption } from "./Select";

/**
 * Waits for the text, so it also works for content that appears only after an earlier press.
 */
const press = async (name: string) => fireEvent.click(await screen.findByText(name));

/**
 * Takes months from 1, while `Date` counts them from 0: `day(5, 17)` is 17 May 2024.
 */
const day = (month: number, date: number) => new Date(2024, month - 1, date);

test("a selected date stays when the form renders again with an equal default date", async () => {
  const picker = createRef<DatePickerHandle>();
  const onPick = jest.fn();
  const pickerWith = (standard: Date | string) => (
    <DatePicker
      ref={picker}
      label="Birthday"
      isRequired
      defaultValue={standard}
      onDateChangeCallback={onPick}
    />
  );
  const { rerender } = render(pickerWith(day(5, 1)));
  expect(screen.getByText("Birthday*")).toBeTruthy();
  await press("01/05/2024");
  await press("17");
  expect(onPick).toHaveBeenCalledWith(day(5, 17));

  // This is a new `Date` object for the same day, so a comparison by identity would wrongly reset
  // the picked 17 May.
  rerender(pickerWith(day(5, 1)));
  expect(screen.getByText("17/05/2024")).toBeTruthy();
  // A default that isn't a date leaves the picked date alone.
  rerender(pickerWith("no date"));
  expect(picker.current?.getValue()).toEqual(day(5, 17));
  rerender(pickerWith(day(6, 2)));
  expect(picker.current?.getValue()).toEqual(day(6, 2));

  // Setting a date through the handle also calls the callback, unlike `setValue` of the select
  // below.
  act(() => picker.current?.setValue(day(7, 3)));
  expect(onPick).toHaveBeenLastCalledWith(day(7, 3));
});

describe("select", () => {
  // The list shows `Row first` while the closed select shows `first`, so a press can aim at either
  // one.
  const option = (key: string, name = key) => ({ key, label: `Row ${name}`, value: name });
  const select = createRef<SelectHandle<SelectOption>>();
  const onChange = jest.fn();
  const selectWith = (items: SelectOption[], defaultValue?: string) => (
    <Select ref={select} {...{ items, defaultValue, onChange }} placeholder="Choose" />
  );

  test("selects the last item with the default key, and calls onChange only for the learner's choices", async () => {
    const items = [option("a", "first"), option("b"), option("a", "third")];
    render(selectWith(items, "a"));
    // Rows 0 and 2 both have the key `a`, and the last one wins.
    expect(select.current?.getValue()).toBe(items[2]);
    act(() => select.current?.setValue(1));
    expect(onChange).not.toHaveBeenCalled();
    // `setValue(1)` has selected `b`, so this is the text of the closed select, and pressing it
    // opens the list.
    await press("b");
    await press("Row first");
    expect(onChange).toHaveBeenCalledWith(items[0], 0);
    // Row 0 stays selected although row 2 has the same key, because the held row is checked before
    // a search by key.
    expect(select.current?.getValue()).toBe(items[0]);
    // Row 9 doesn't exist among three items, which clears the selection.
    act(() => select.current?.setValue(9));
    expect(select.current?.getValue()).toBeUndefined();
  });

  test("keeps the selected item when the items change, or clears the selection if the item is gone", async () => {
    const { rerender } = render(selectWith([option("a"), option("b")], "b"));
    // `b` moves from row 1 to row 0. The default key stays the same, so only the search by key can
    // find it again.
    rerender(selectWith([option("b"), option("c")], "b"));
    expect(select.current?.getValue()).toMatchObject({ key: "b" });
    rerender(selectWith([option("c"), option("d")], "b"));
    expect(select.current?.getValue()).toBeUndefined();
    expect(screen.getByText("Choose")).toBeTruthy();
  });
});
