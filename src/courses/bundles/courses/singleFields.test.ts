/*
 * Calls the reducers of `singleFields` directly with plain arguments and compares the returned
 * values, so no store or navigation is needed. The numbers in the expectations are the raw values
 * of statuses and product kinds.
 */
import { freshCourse, noError } from "./entries";
import {
  getVideoWatchEventDetails,
  resetErrorAndFetchStatus,
  setCurrentBundleSeo,
  setCurrentCourseId,
  setCurrentCourseSeo,
  setSeoToIdFetchStatus,
} from "./singleFields";

test("the current product changes only on a product's screens, and never to the placeholder id", () => {
  const after = (id: unknown, screen: string) => setCurrentCourseId(7, id, screen);
  // The text "12" becomes the number 12, the placeholder id 1 becomes 0 (no open course), and on
  // the store screen the current id 7 stays.
  expect([after("12", "lessonPlayer"), after(1, "lessonPlayer"), after("12", "store")]).toEqual([12, 0, 7]);
});

test("names without an id are looked up, and belong to a bundle or a course", () => {
  expect(setSeoToIdFetchStatus(2, { productSeo: "mosses" }, "courseDetails")).toBe(0);
  // A known bundle id makes the lookup unnecessary, so the given status 2 is returned.
  expect(setSeoToIdFetchStatus(2, { productSeo: "mosses", bundleId: 5 }, "courseDetails")).toBe(2);
  const titles = (type: number) => [
    setCurrentCourseSeo("old", "mosses", type, "courseReview"),
    setCurrentBundleSeo("old", "mosses", type, "courseReview"),
  ];
  expect([titles(3), titles(1)]).toEqual([
    [null, "mosses"],
    ["mosses", null],
  ]);
});

test("a failed product is fetched again", () => {
  const error = { errorCode: 500, errorMessage: "Down" };
  const courses = { 12: { ...freshCourse, fetchStatus: 3 as const, error } };
  expect(resetErrorAndFetchStatus(courses, 12, "store")[12]).toMatchObject({
    fetchStatus: 0,
    error: noError,
  });
  // Product 13 has no record yet, so it gets the shared `freshCourse` object itself.
  expect(resetErrorAndFetchStatus(courses, 13, "store")[13]).toBe(freshCourse);
});

test("the event for a watched video contains the known names", () => {
  expect(getVideoWatchEventDetails({ courseName: "Mosses", sectionName: "Seeing" })).toEqual({
    eventName: "Video Watched",
    eventProperties: { "Course name": "Mosses", "Chapter Name": "Seeing", "Course Type": "Paid" },
  });
});
