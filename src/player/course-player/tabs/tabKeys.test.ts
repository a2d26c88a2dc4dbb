/*
 * Checks which tabs `tabsFor` returns for different lessons, courses, bundles and visitors.
 */
import type { CourseDetails, Lesson } from "@/courses";
import { tabsFor } from "./tabKeys";

const course = { isDiscussionEnabled: true, isNotesEnabled: true } as CourseDetails;
/**
 * One empty chapter is enough, because only the number of chapters matters.
 */
const film = { lessonType: 1, lessonChapters: [{}] } as Lesson;
/**
 * The order matters too: `toEqual` compares arrays position by position.
 */
const all = ["syllabus", "recentlyAdded", "chapters", "discussion", "Bookmarks", "more"];
const without = (...keys: string[]) => all.filter((key) => !keys.includes(key));

test.each([
  ["a video with chapters", {}, all],
  ["a PDF", { lesson: { ...film, lessonType: 6 } as Lesson }, without("chapters")],
  ["a visitor", { isSignedIn: false }, without("Bookmarks")],
  [
    "a bundle that disables discussions",
    { bundle: { isDiscussionEnabled: false, isNotesEnabled: true } as CourseDetails },
    without("discussion"),
  ],
  [
    "a course without additional features",
    { course: {} as CourseDetails },
    without("discussion", "Bookmarks", "more"),
  ],
])("shows the right tabs for %s", (_name, change, keys) => {
  // Each case overrides parts of a signed-in learner's video lesson. The empty second argument
  // means that no tab is kept from earlier.
  expect(tabsFor({ course, bundle: null, lesson: film, isSignedIn: true, ...change }, [])).toEqual(keys);
});
