/*
 * These tests render a single card and check what the learner reads and which callbacks fire. The
 * helper `open` mounts the card with mock callbacks and returns them, and each test then taps its
 * way through the options sheet. A bookmark may only be deleted, while a note may also be edited.
 * Where the editing happens depends on `isCourseLevel`: in the card's own sheet, or on the
 * surrounding page through `onEditPress`.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { convertSecondsToDisplayFormat, getSlideNumber } from "@/core/utils";
import { loadPageTexts } from "@/i18n";
import type { NoteBookCardProps, NoteBookEntry } from "./entryModels";
import { NoteBookCard } from "./NoteBookCard";

beforeAll(loadPageTexts);

// Keeps the fade-in animation of modals from running during the tests.
jest.useFakeTimers();

/**
 * The two escaped characters are the UTF-8 bytes C3 and A9, which together encode é. The tests
 * below therefore expect "Measure from café windows", decoded and without the HTML tags.
 */
const note: NoteBookEntry = {
  noteBookId: 4,
  noteBookType: 0,
  notesTag: "Lenses",
  // As stored by the server: each UTF-8 byte is a character of its own.
  notesText: "<p>Measure from caf\u00c3\u00a9 <b>windows</b></p>",
  lessonId: 2,
};
const bookmark: NoteBookEntry = { noteBookId: 5, noteBookType: 1, productType: 0, slideNumber: 3 };

function open(item: NoteBookEntry, isCourseLevel = false) {
  const reports = { onEditPress: jest.fn(), onDeletePress: jest.fn(), onSubmit: jest.fn() };
  // The two lessons differ in type, which decides the wording of a bookmark. Lesson 1 shows the
  // slide and adds the time, whereas lesson 2 shows the time alone and falls back to the slide if
  // the time is 0.
  const lessonDetails = { 1: { lessonType: 2 }, 2: { lessonType: 1 } };
  const data = { courseData: { currentCourseLessons: { lessonDetails } } };
  const ignore = () => undefined;
  const callbacks: NoteBookCardProps["callbacks"] = {
    convertSecondsToDisplayFormat,
    getSlideNumber,
    SetCurrentAccessingLesson: ignore,
    navigateToSolutionPlayer: ignore,
    navigateBack: ignore,
  };
  render(<NoteBookCard {...reports} {...{ item, data, callbacks, isCourseLevel }} />);
  return reports;
}

const press = (text: string) => fireEvent.press(screen.getByText(text));
const openOptions = () => fireEvent.press(screen.getByLabelText("Options"));

test.each([
  [{ lessonId: 1, timeStamp: 95 }, "Slide 3 • 00:01:35"],
  [{ lessonId: 1, timeStamp: 0 }, "Slide 3"],
  [{ lessonId: 2, timeStamp: 95 }, "Bookmarked at 00:01:35"],
  [{ lessonId: 2, timeStamp: 0 }, "Slide 3"],
])("shows a bookmark with %j as %j", (place, words) => {
  open({ ...bookmark, ...place });
  expect(screen.getByText(/^(Slide|Bookmarked)/)).toHaveTextContent(words);
});

test("edits notes of the whole course in a sheet that stays open until they are saved", async () => {
  const { onSubmit, onEditPress } = open(note, true);
  openOptions();
  expect(screen.queryByDisplayValue("Lenses")).toBeNull();
  press("edit");
  expect(screen.queryByText("delete")).toBeNull();
  fireEvent.changeText(screen.getByDisplayValue("Measure from café windows"), "Measure twice");
  // Only the first attempt to save resolves to a message. The second call gets undefined from the
  // plain mock, which counts as success and closes the sheet.
  onSubmit.mockResolvedValueOnce({ message: "The server is busy" });
  await act(async () => press("SAVE"));
  expect(screen.getByText("The server is busy")).toBeTruthy();
  await act(async () => press("SAVE"));
  // Both attempts must carry the same arguments, which shows that the text typed by the learner
  // survives a refused save.
  const saved = [7, "Measure twice", { id: 4, tag: "Lenses" }];
  expect(onSubmit.mock.calls).toEqual([saved, saved]);
  expect(onEditPress).not.toHaveBeenCalled();
  expect(screen.queryByDisplayValue("Lenses")).toBeNull();
});

test("passes a lesson's note to the page for editing", () => {
  const { onEditPress } = open(note);
  openOptions();
  press("edit");
  const edited = { noteBookId: 4, notesTag: "Lenses", notesText: "Measure from café windows" };
  expect(onEditPress.mock.calls).toEqual([[edited]]);
  expect(screen.queryByDisplayValue("Lenses")).toBeNull();
});

test("allows only deleting for bookmarks", () => {
  const { onDeletePress } = open(bookmark);
  openOptions();
  expect(screen.queryByText("edit")).toBeNull();
  press("delete");
  expect(onDeletePress.mock.calls).toEqual([[5]]);
  expect(screen.queryByText("delete")).toBeNull();
});
