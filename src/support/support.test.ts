/*
 * Checks the two steps that prepare the choice of an issue type. toSupportTypes groups the
 * server's rows into categories, and offeredTypes then filters these categories by the legacy
 * flag.
 */
import { offeredTypes } from "./form/choices";
import { toSupportTypes } from "./supportTypes";

const row = (id: number, support_type: number, support_name: string) => ({ id, support_type, support_name });

test("categories are listed in order of first appearance, with the category for other issues last", () => {
  // The row with category 0 and the null entry add no category. Payments collects rows 1 and 5
  // although other rows stand between them, and " Others " moves to the end despite its spaces.
  const types = toSupportTypes([
    row(1, 4, "Payments"),
    row(2, 1, " Others "),
    row(3, 0, "Nothing"),
    null,
    row(4, 5, "Login"),
    row(5, 4, "Payments"),
  ]);
  expect(types.map(({ supportName, subTypes }) => [supportName, subTypes.map(({ id }) => id)])).toEqual([
    ["Payments", [1, 5]],
    ["Login", [4]],
    [" Others ", [2]],
  ]);
  expect(toSupportTypes(null)).toEqual([]);
});

test("without legacy support, technical categories and categories without a visible issue type are hidden", () => {
  const types = toSupportTypes([
    row(60, 4, "Payments"),
    row(61, 3, "Lessons"),
    row(15, 8, "Technical"),
    row(16, 8, "Technical"),
  ]);
  const namesFor = (isLegacy: boolean) => offeredTypes(types, isLegacy).map(({ supportName }) => supportName);
  expect(namesFor(false)).toEqual(["Lessons"]);
  expect(namesFor(true)).toEqual(["Payments", "Lessons", "Technical"]);
});
