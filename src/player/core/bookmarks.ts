/*
 * Sorts a lesson's notes into bookmark lists per slide, resolving each note's `srcName` to a slide
 * index and dropping notes that aren't bookmarks or have no slide.
 */
import { noteBookType } from "@/core/enums";
import { getSlideNumber } from "@/core/utils";
import type { Slides } from "@/courses";
import type { NoteBookData } from "@/discussions";
import type { LessonBookmarkData } from "./models";

type Note = Pick<NoteBookData, "noteBookType" | "srcName" | "timeStamp" | "noteBookId">;

/** Groups the bookmarks by slide index. With `isOnFirstSlide`, all bookmarks belong to the first slide. */
export function constructBookMarkDataForPlayer(
  slides: Slides | null | undefined,
  notes: readonly Note[],
  isOnFirstSlide: boolean,
): Omit<LessonBookmarkData, "isNotesEnabled"> {
  const bySlide: LessonBookmarkData["notebookDataForPlayer"] = {};
  // Without slide details, no index can be resolved, so the result is empty and carries 0 instead
  // of a time.
  if (!slides?.slideDetails) return { notebookDataForPlayer: bySlide, bookmarkDataChanged: 0 };
  const slideOf = ({ srcName }: Note) => {
    if (isOnFirstSlide) return 0;
    return srcName ? getSlideNumber(srcName, slides.slideDetails) : -1;
  };
  for (const note of notes) {
    const slide = slideOf(note);
    // A note without `srcName` gets -1 and is dropped here. Index 0 is a valid slide, so the test
    // must be `< 0`.
    if (note.noteBookType !== noteBookType.BOOKMARK || slide < 0) continue;
    bySlide[slide] ??= [];
    bySlide[slide].push({ timeStamp: note.timeStamp, id: note.noteBookId });
  }
  return { notebookDataForPlayer: bySlide, bookmarkDataChanged: Date.now() };
}
