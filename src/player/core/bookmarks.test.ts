/*
 * Checks how `constructBookMarkDataForPlayer` groups notebook entries by slide, comparing only the
 * ids.
 */
import { noteBookType } from "@/core/enums";
import type { Slides } from "@/courses";
import { constructBookMarkDataForPlayer } from "./bookmarks";

const slides = {
  slideIds: [0, 1],
  slideDetails: { 0: { fileName: "moss.pdf" }, 1: { fileName: "https://youtu.be/bark" } },
} as unknown as Slides;
const bookmark = (noteBookId: number, srcName: string | null, timeStamp = 5) => ({
  noteBookType: noteBookType.BOOKMARK,
  noteBookId,
  srcName,
  timeStamp,
});
/**
 * Bookmark 1 matches the end of the video's address, 3 and 4 match no slide, and 5 is a note, so
 * it is left out in both modes.
 */
const notes = [
  bookmark(1, "bark", 9),
  bookmark(2, "moss.pdf"),
  bookmark(3, "gone.pdf"),
  bookmark(4, null),
  { ...bookmark(5, "moss.pdf"), noteBookType: noteBookType.NOTES },
  bookmark(6, "moss.pdf", 7),
];

const idsBySlide = (isOnFirstSlide: boolean) =>
  Object.entries(constructBookMarkDataForPlayer(slides, notes, isOnFirstSlide).notebookDataForPlayer).map(
    ([slide, bookmarks]) => [slide, bookmarks.map(({ id }) => id)],
  );

test("assigns bookmarks to the slide with their file, or all to the first slide", () => {
  expect(idsBySlide(false)).toEqual([
    ["0", [2, 6]],
    ["1", [1]],
  ]);
  // Bookmarks 3 and 4 appear here, because this mode doesn't look at the file.
  expect(idsBySlide(true)).toEqual([["0", [1, 2, 3, 4, 6]]]);
});
