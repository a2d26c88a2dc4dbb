/*
 * Checks date arithmetic at the ends of months, weeks and ranges.
 */
import { addMonths, isInRange, weeksOf } from "./days";

/**
 * Takes months from 1, unlike `Date`, so 8 is August.
 */
const day = (year: number, month: number, date: number, hour = 0) => new Date(year, month - 1, date, hour);

test.each([
  ["the last day of a shorter month", day(2026, 1, 31), 1, day(2026, 2, 28)],
  ["a leap day", day(2024, 1, 30), 1, day(2024, 2, 29)],
  ["the year before", day(2026, 1, 15), -1, day(2025, 12, 15)],
])("adding months results in %s", (_, from, months, expected) => {
  expect(addMonths(from, months)).toEqual(expected);
});

test("weeks run from Sunday to Saturday and cover the whole month", () => {
  const weeks = weeksOf(day(2026, 8, 20));
  // 1 August 2026 is a Saturday: the 6 days before it and the 31 of the month make 37, which needs
  // 6 weeks.
  expect(weeks).toHaveLength(6);
  expect([weeks[0][0], weeks[5][6]]).toEqual([day(2026, 7, 26), day(2026, 9, 5)]);
});

test("a range includes its first and its last day at any time of day", () => {
  // 10 March counts although `min` is at 18:00, because the day ends after that.
  const range = { min: day(2026, 3, 10, 18), max: day(2026, 3, 20, 6) };
  const allowed = [9, 10, 20, 21].map((date) => isInRange(range, day(2026, 3, date)));
  expect(allowed).toEqual([false, true, true, false]);
});
