/*
 * Checks `byDay` with a fixed `now`, so that the titles don't depend on the day on which the test
 * runs.
 */
import { byDay } from "./byDay";

test("classes are grouped by day, in the order of each day's first class", () => {
  // Months count from 0, so this is December 31 and "tomorrow" falls in the next year.
  const now = new Date(2026, 11, 31, 9).getTime();
  const at = (id: number, ...day: [number, number, number]) => ({
    id,
    startTime: new Date(...day, 23, 30).toISOString(),
    endTime: "",
    srcType: 0,
    alertData: {},
  });
  // Class 2 stands between 1 and 3, which share a day. They must still end up in one group.
  const alerts = [at(1, 2026, 11, 31), at(2, 2027, 0, 1), at(3, 2026, 11, 31), at(4, 2027, 0, 2)];
  expect(byDay(alerts, now).map(([day, all]) => [day, all.map(({ id }) => id)])).toEqual([
    ["TODAY", [1, 3]],
    ["TOMORROW", [2]],
    ["JANUARY 2, 2027", [4]],
  ]);
});
