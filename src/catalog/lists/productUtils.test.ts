/*
 * Checks the edge cases of progress, access and discount calculations: rounding, zero totals,
 * hidden lessons and missing data. The expiry cases depend on the current time, so they fix the
 * clock.
 */
import {
  calculateCourseCompletion,
  getDiscountPercentage,
  getProductDataArray,
  isCourseExpired,
  totalCompletedLessonExcludedHidden,
} from "./productUtils";

// Hidden ids are taken out of both numbers: with 8 and 9 hidden, lessons 1 and 2 of 10 - 2 visible
// ones give 25.
test.each([
  ["half a percent rounds up", [1], 8, undefined, 13],
  ["at most 100 percent", [1, 2, 3, 4, 5], 4, undefined, 100],
  ["no lessons", [1, 2], 0, undefined, 0],
  ["hidden lessons are not counted", [1, 2, 9], 10, [8, 9], 25],
  ["only hidden lessons, none completed", [], 2, [8, 9], 0],
  ["only hidden lessons, and a completed lesson", [1], 2, [8, 9], 100],
])("course completion: %s", (_, completed, total, hidden, expected) => {
  expect(calculateCourseCompletion({ 7: completed }, 7, total, hidden)).toBe(expected);
});

// An undefined total gets past the check for 0 and then counts as 0, so the result isn't NaN.
test("completion is 0 without any progress, and with an unknown number of lessons", () => {
  expect(calculateCourseCompletion(null, 7, 4)).toBe(0);
  expect(calculateCourseCompletion({}, 7, undefined as unknown as number)).toBe(0);
  expect(totalCompletedLessonExcludedHidden({ 7: [1, 9] }, 7, 10, [9])).toEqual({
    totalCompletedLessonExcludesHiddenLesson: 1,
    totalLessonExludesHiddenLesson: 9,
  });
  expect(totalCompletedLessonExcludedHidden({ 7: [1] }, 7, 0)).toBe(0);
});

test.each([
  ["2026-03-09", true],
  ["2026-03-10", false],
  ["2026-03-10T00:30:00", false],
  [null, false],
  ["soon", false],
])("access until %s has expired in the evening of 10 March: %s", (end, expected) => {
  // Months start at 0, so this is 10 March at 22:00 local time.
  jest.useFakeTimers({ now: new Date(2026, 2, 10, 22) });
  expect(isCourseExpired(end)).toBe(expected);
  jest.useRealTimers();
});

// Half percents round up: 125 of 1000 is 12.5, so 13. An offer above the price gives a negative
// discount, and an offer of 0 counts as none.
test.each([
  [999, 499, 50],
  [1000, 875, 13],
  [100, 150, -50],
  [100, 0, 0],
])("a price of %i reduced to %i is a discount of %i percent", (price, offer, expected) => {
  expect(getDiscountPercentage(price, offer)).toBe(expected);
});

test("an unknown product only has its id", () => {
  expect(getProductDataArray([3, 9], { 3: { title: "Moss" } })).toEqual([
    { id: 3, title: "Moss" },
    { id: 9 },
  ]);
});
