import type { CourseDetails, Lesson } from "@/courses";
import { tabsFor } from "./tabKeys";

const course = { isDiscussionEnabled: true, isNotesEnabled: true } as CourseDetails;
const film = { lessonType: 1, lessonChapters: [{}] } as Lesson;
const all = ["syllabus", "recentlyAdded", "chapters", "discussion", "Bookmarks", "more"];
const without = (...keys: string[]) => all.filter((key) => !keys.includes(key));

test.each([
  ["a buyer's video with chapters", {}, all],
  ["a PDF", { lesson: { ...film, lessonType: 6 } as Lesson }, without("chapters")],
  ["a visitor", { isSignedIn: false }, without("Bookmarks")],
  [
    "a bundle that switches discussions off",
    { bundle: { isDiscussionEnabled: false, isNotesEnabled: true } as CourseDetails },
    without("discussion"),
  ],
  ["a bundle that has not come yet", { isBundleAwaited: true }, without("discussion", "Bookmarks")],
  ["a bare course", { course: {} as CourseDetails }, without("discussion", "Bookmarks", "more")],
])("%s has its tabs", (_name, change, keys) => {
  expect(
    tabsFor({ course, bundle: null, isBundleAwaited: false, lesson: film, isSignedIn: true, ...change }),
  ).toEqual(keys);
});
