/*
 * Checks the helpers for durations, numbers, file sizes, dates and relative times against fixed
 * results. Inputs for local dates go through `at`, and functions that depend on the present get
 * `now` as an argument, so that neither the time zone nor the moment of the run changes a result.
 * Many table rows call the helper themselves, so these calls already run while the table is built,
 * before the first test starts.
 */
import {
  AppendSuffixZero,
  constructPricingValidity,
  convertBytesToReadableFormat,
  convertBytesToSize,
  convertSecondsToDisplayFormat,
  formatDate,
  getDateTimeDayFromTimestamp,
  getDisplayTimeInMinSec,
  getEventTimeStamp,
  getTimeDifference,
  getTimeFromNow,
  parseStringToFloat,
  secondsToHHMMSS,
  toCalendarDay,
} from ".";

const HOUR = 3600;
/**
 * Builds milliseconds from local date parts. Months count from 0, so `at(2024, 2, 5)` is 5 March.
 */
const at = (...parts: [number, number, number, number?, number?, number?]) => new Date(...parts).getTime();

// Fractions of a second are dropped, not rounded: "60.9" gives one minute. `toBe` also compares
// the type, so `AppendSuffixZero` has to return the number 10 itself but the string "07".
test.each([
  [getDisplayTimeInMinSec(3725), "1h 2m 5s "],
  [getDisplayTimeInMinSec("60.9"), "1m "],
  [getDisplayTimeInMinSec(60 * HOUR), "60h "],
  [getDisplayTimeInMinSec(45, ["sec"]), "0s"],
  [getDisplayTimeInMinSec(undefined), "0s"],
  [convertSecondsToDisplayFormat("75"), "00:01:15"],
  [convertSecondsToDisplayFormat(100 * HOUR + 5.5), "100:00:05"],
  [convertSecondsToDisplayFormat("soon"), "00:00"],
  [convertSecondsToDisplayFormat(undefined), "00:00"],
  [secondsToHHMMSS(HOUR), "01 : 00 : 00 hr"],
  [secondsToHHMMSS(2 * HOUR), "02 : 00 : 00 hrs"],
  [secondsToHHMMSS(125), "00 : 02 : 05 mins"],
  [secondsToHHMMSS(1), "00 : 00 : 01 sec"],
  [secondsToHHMMSS(-5), "00h : 00m : 00s"],
  [AppendSuffixZero(7), "07"],
  [AppendSuffixZero(10), 10],
])("duration %s", (text, expected) => expect(text).toBe(expected));

// 2048 TB stays in TB because that is the last unit of `convertBytesToSize`, although the number
// exceeds 1024.
test.each([
  [parseStringToFloat(0.125), 0.13],
  [parseStringToFloat(-0.125), -0.13],
  [parseStringToFloat(2.5, 0), 3],
  [parseStringToFloat(1.005), 1],
  [parseStringToFloat("12.345abc"), 12.35],
  [parseStringToFloat(null), null],
  [convertBytesToSize(0, true), ""],
  [convertBytesToSize(1023), "1023 Bytes"],
  [convertBytesToSize(1024), "1.0"],
  [convertBytesToSize(1.5 * 1024 ** 2, true), "1.5 MB"],
  [convertBytesToSize(2048 * 1024 ** 4, true), "2048.0 TB"],
  [convertBytesToReadableFormat(-1), ""],
  [convertBytesToReadableFormat(1024), "1 KB"],
  [convertBytesToReadableFormat(1536), "1.5 KB"],
])("number %s", (value, expected) => expect(value).toBe(expected));

test("dates are formatted in the phone's time zone with the given patterns", () => {
  const time = at(2024, 2, 5, 15, 7, 3);
  expect(getDateTimeDayFromTimestamp(time)).toEqual({ date: "5th Mar 24", time: "3:07 pm", day: "Tuesday" });
  expect(getDateTimeDayFromTimestamp(time, { date: "MMMM Do YYYY" }).date).toBe("March 5th 2024");
  expect(formatDate(at(2024, 0, 1), "hh:mm:ss A [on] MMM DD 'YY")).toBe("12:00:00 AM on Jan 01 '24");
  // 11, 12 and 13 take "th" although they end in 1, 2 and 3.
  expect([1, 2, 3, 11, 12, 13, 21, 22, 23, 30].map((day) => formatDate(at(2024, 0, day), "Do"))).toEqual(
    "1st 2nd 3rd 11th 12th 13th 21st 22nd 23rd 30th".split(" "),
  );
  // A date without a time has to mean local midnight. The built-in `Date` parser reads this form
  // as UTC, which would show another hour in most zones.
  expect(formatDate("2024-03-05", "YYYY-MM-DD HH:mm")).toBe("2024-03-05 00:00");
  expect(formatDate("2024-03-05 09:07:03", "H:mm")).toBe("9:07");
  // Midnight at +05:30 is 18:30 UTC on the day before. Both sides are formatted locally, so the
  // comparison holds in every zone.
  expect(formatDate("2024-03-05T00:00:00+0530", "D")).toBe(formatDate(Date.UTC(2024, 2, 4, 18, 30), "D"));
  expect(formatDate("someday", "D")).toBe("");
});

// Midnight UTC is still the evening of 4 January west of Greenwich, so simply taking the local
// date would give the wrong day there.
test.each([
  ["a date", "2027-01-05"],
  ["midnight UTC in text form", "2027-01-05T00:00:00.000Z"],
  ["midnight UTC in milliseconds", new Date(Date.UTC(2027, 0, 5))],
  ["a local time on that day", at(2027, 0, 5, 18, 30)],
])("a calendar day is the same day in every time zone if it is given as %s", (_, value) => {
  const day = toCalendarDay(value);
  expect(day && formatDate(day, "YYYY-MM-DD")).toBe("2027-01-05");
});

test.each(["", "0", 0, null, undefined, "soon"])("%j is not a calendar day", (value) =>
  expect(toCalendarDay(value)).toBeUndefined(),
);

test("a missing time means now", () => {
  const now = at(2024, 2, 5, 9, 7, 3);
  expect(getEventTimeStamp(0, now)).toMatchObject({ monthStr: "03", completeString: "2024-03-05 09:07:03" });
  expect(getTimeDifference(now - 2900, null, 0, now)).toBe(2);
  // -2.9 seconds become -2, so the fraction is cut towards zero. Rounding down would give -3.
  expect(getTimeDifference(undefined, now - 2900, 0, now)).toBe(-2);
  expect(getTimeDifference(now - 2900, now, 5, now)).toBe(0);
  expect(constructPricingValidity({ validity_type: "fixed" }, now).value).toBe("Mar 05, 2024");
  expect(constructPricingValidity({ validity_type: "relative", validity: 30 }, now)).toEqual({
    key: "planRelativeValidity",
    value: 30,
  });
});

// The rows lie near the limits where the unit changes. 23 hours reach the limit of 22 and are
// counted in days: 23 / 24 rounds to 1, "a day". 340 days are 11.2 months, which rounds to the
// limit of 11, so the result is "a year".
test.each([
  [-10, "a few seconds ago"],
  [-80, "a minute ago"],
  [20 * 60, "in 20 minutes"],
  [-50 * 60, "an hour ago"],
  [-2 * HOUR, "2 hours ago"],
  [-23 * HOUR, "a day ago"],
  [-20 * 24 * HOUR, "20 days ago"],
  [-60 * 24 * HOUR, "2 months ago"],
  [-340 * 24 * HOUR, "a year ago"],
  [-800 * 24 * HOUR, "2 years ago"],
])("%d seconds from now", (seconds, text) => expect(getTimeFromNow(1e12 + seconds * 1000, 1e12)).toBe(text));
