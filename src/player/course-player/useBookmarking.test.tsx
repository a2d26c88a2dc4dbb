/*
 * Tests which bookmarks `useBookmarking` sends, and with which fields, for the course player and
 * the embedded player. `open` renders the hook with a small store and a fake player, and returns
 * the press handler with the objects that the tests change or inspect.
 */
import { renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { type Bundle, composeStore, StoreProvider } from "@/core/store";
import { useBookmarking } from "./useBookmarking";

async function open(isEmbedded = false) {
  // The promise never settles, so each request stays pending for the whole test.
  const doAddNoteBook = jest.fn((_entry: object, _requestId: number) => () => new Promise(() => undefined));
  const course = {
    name: "course",
    // Has to equal `EnrollmentState.PURCHASED`, since the hook adds bookmarks only in that state.
    selectUserEnrollmentState: () => 2,
    selectCurrentLessonDetails: () => ({ lessonType: 4, sectionId: 5, lessonTitle: "Moss" }),
    selectCurrentLessonId: () => 88,
    selectCurrentCourseId: () => 1003,
    doAddNoteBook,
  };
  const store = composeStore([course as unknown as Bundle]);
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StoreProvider store={store}>{children}</StoreProvider>
  );
  // The player returns this same object on each call, so a test moves playback by changing
  // `currentVideoTime`.
  const position = { currentSlide: 2, currentVideoTime: 125, key: "moss.mp4" };
  const player = { current: { getCurrentPosition: () => position } };
  const { result } = await renderHook(() => useBookmarking(player as never, isEmbedded), { wrapper });
  return { press: result.current, position, doAddNoteBook };
}

test.each([
  ["one bookmark per second from the course player", false, ["2:125:moss.mp4", "2:126:moss.mp4"]],
  ["one bookmark from the embedded player", true, ["2:125:moss.mp4"]],
])("while a request is pending, sends %s", async (_, isEmbedded, expected) => {
  // 125.2 and 125.9 both round down to second 125, so the course player ignores the second press
  // and sends 126 for the third. The embedded player identifies a pending request by lesson and
  // slide, here 88 and 2, so only the first press is sent.
  const { press, position, doAddNoteBook } = await open(isEmbedded);
  for (const second of [125.2, 125.9, 126.1]) {
    position.currentVideoTime = second;
    press(false, 0, !isEmbedded, []);
  }
  expect(doAddNoteBook.mock.calls.map(([entry]) => entry)).toMatchObject(expected.map((link) => ({ link })));
});

test.each([
  ["course", false, {}],
  ["embedded", true, { content_type: 4, slide_number: 2 }],
])("sends the fields of a bookmark from the %s player", async (_, isEmbedded, expected) => {
  const { press, doAddNoteBook } = await open(isEmbedded);
  // Neither bookmarked nor audio or video, so the press adds a bookmark with an empty list of
  // existing ones.
  press(false, 0, false, []);
  // `toEqual` also fails on additional defined fields, so the course case proves that the two
  // embedded fields are left out.
  expect(doAddNoteBook.mock.calls[0][0]).toEqual({
    lesson_id: 88,
    section_id: 5,
    course_id: 1003,
    note_type: 1,
    product_type: 0,
    link: "2:125:moss.mp4",
    tag: "Moss",
    notes: null,
    quiz_id: 0,
    question_id: 0,
    quiz_section_id: 0,
    ...expected,
  });
});
