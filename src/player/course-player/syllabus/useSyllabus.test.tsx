/*
 * Tests how the syllabus hook reacts to searching and to opening sections, without rendering a
 * list. A small store supplies fixed course data, and a fake list records the scroll calls. Each
 * test performs its steps through `run`, then checks the rows and the last scroll offset.
 */
import { act, renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import type { FlatList } from "react-native";
import { composeStore, StoreProvider } from "@/core/store";
import type { Lessons } from "@/courses";
import { useSyllabus } from "./useSyllabus";

/**
 * Three sections with the lessons [1, 2], [3, 4] and [5]. The current lesson is in the second section. Lesson 9 was
 * removed from the course.
 */
const lessonDetails = Object.fromEntries(
  ["Oak", "Elm", "Moss", "Fern", "Pond"]
    .map((lessonTitle, at) => ({ id: at + 1, sectionId: [10, 10, 20, 20, 30][at], lessonTitle }))
    .concat({ id: 9, sectionId: 10, lessonTitle: "Elm again" })
    .map((lesson) => [lesson.id, lesson]),
);
const course = composeStore([
  {
    name: "course",
    // `sections` and `lessons` are declared further down. That works because the selectors read
    // them only when called.
    selectCurrentCourseSections: () => sections,
    selectCurrentCourseLessons: () => lessons,
    selectAutoScrollLessonTs: () => 0,
    selectCurrentLessonId: () => 4,
    selectCurrentCourseSectionId: () => 20,
  },
]);
const sections = { sectionIds: [10, 20, 30], sectionDetails: {} };
/**
 * Lesson 9 has details but is missing from `lessonIds`, so it stands for a lesson that must not be
 * found.
 */
const lessons = { lessonIds: [1, 2, 3, 4, 5], lessonDetails } as unknown as Lessons;

function open() {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StoreProvider store={course}>{children}</StoreProvider>
  );
  const { result } = renderHook(useSyllabus, { wrapper });
  const scrollToOffset = jest.fn();
  // No `FlatList` is mounted, so the ref has to be filled by hand before the first step.
  result.current.list.current = { scrollToOffset } as unknown as FlatList;
  // Returns the offset of the latest scroll call so far, which may come from an earlier step. An
  // unchanged value therefore doesn't prove that the list scrolled again.
  const run = (step: () => void) => {
    act(step);
    return scrollToOffset.mock.lastCall?.[0].offset;
  };
  return { result, run };
}

test("opens the section of the current lesson after a search", () => {
  const { result, run } = open();
  run(() => result.current.toggleSection(10));
  run(() => result.current.search("elm"));
  // "elm" matches the title "Elm" despite the capital letter, while "Elm again" is left out.
  expect(result.current.rows.map(({ id }) => id)).toEqual([2]);
  expect(run(() => result.current.endSearch())).toBe(10);
  // Section 10, toggled before the search, doesn't stay open.
  expect(result.current.rows.map(({ id }) => id)).toEqual([10, 20, 3, 4, 30]);
});

test("scrolls to a section when it is opened, and keeps the offset when it is closed", () => {
  const { result, run } = open();
  expect(run(() => result.current.toggleSection(20))).toBe(0);
  // Only one section is open at a time, so just two section rows of 80 lie above section 30.
  expect(run(() => result.current.toggleSection(30))).toBe(160);
  expect(run(() => result.current.toggleSection(30))).toBe(160);
  expect(result.current.rows.map(({ id }) => id)).toEqual([10, 20, 30]);
});
