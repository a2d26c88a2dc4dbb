/*
 * Checks with a clock set by hand that `useRowMark` ignores a tap on one row that closely follows
 * a tap on another.
 */
import { act, renderHook } from "@testing-library/react-native";
import { useRowMark } from "./useRowMark";

test("a double tap removes only one row, not also the next row that moves up under the finger", async () => {
  const clock = jest.spyOn(Date, "now");
  const removals = [jest.fn(() => true), jest.fn(() => true)];
  const rows = removals.map((remove) => renderHook(() => useRowMark("bookmark", remove)));
  const tap = (row: number, at: number) => {
    clock.mockReturnValue(at);
    return act(async () => rows[row].result.current.onPress());
  };
  await tap(0, 1000);
  // Comes 200 ms after the first tap and is dropped, although it hits another row. The tap at 2000
  // is late enough to count.
  await tap(1, 1200);
  expect(removals.map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
  await tap(1, 2000);
  expect(removals[1]).toHaveBeenCalledTimes(1);
});
