/*
 * Writes a record at one mocked time, runs the clean-up at another and checks whether the record
 * is left. The number of the UTC day counts, not the age: 23 hours 40 minutes within a day keep
 * it, 20 minutes across midnight don't.
 */
import { persist } from "@/core/storage";
import { STREAKS_COURSE_WATCH_TIME as KEY } from "../constants";
import { forgetStreaksOfOtherDays } from "./streakDay";

test.each([
  ["the same day", "2026-05-06T00:10:00Z", "2026-05-06T23:50:00Z", true],
  ["the next day, but the same local day", "2026-05-06T23:50:00Z", "2026-05-07T00:10:00Z", false],
])("stored streaks are kept until the end of the UTC day: %s", async (_name, written, opened, isKept) => {
  jest.spyOn(console, "log").mockImplementation();
  const clock = jest.spyOn(Date, "now").mockReturnValue(Date.parse(written));
  await persist.setValue(KEY, { 101: {} }, 1);
  clock.mockReturnValue(Date.parse(opened));
  await forgetStreaksOfOtherDays();
  expect(Boolean(await persist.getValue(KEY, 1))).toBe(isKept);
});
