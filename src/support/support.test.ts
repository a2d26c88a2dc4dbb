import { toSupportTypes } from "./supportTypes";

const row = (id: number, support_type: number, support_name: string) => ({ id, support_type, support_name });

test("categories stand in the order in which they first appear, and what fits nowhere else last", () => {
  const types = toSupportTypes([
    row(1, 4, "Payments"),
    row(2, 1, " Others "),
    row(3, 0, "Nothing"),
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
