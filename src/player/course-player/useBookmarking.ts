import { type RefObject, useRef } from "react";
import { EnrollmentState, noteBookType } from "@/core/enums";
import { useAppStore } from "@/core/store";
import { bookmarkLinkOf } from "@/discussions";
import type { PlayerCallbacks } from "../core";
import type { LessonPlayerHandle } from "../slides";

type Press = NonNullable<PlayerCallbacks["playerBookMarkCallBack"]>;
type Marks = Parameters<Press>[3];

export const atStart = { currentSlide: 0, currentVideoTime: 0, key: null };

/**
 * Handles the bookmark button. In audio and video, the button adds a bookmark at the current second. On other
 * slides, it adds or removes a single bookmark.
 */
export function useBookmarking(player: RefObject<LessonPlayerHandle | null>, isEmbedded = false): Press {
  const app = useAppStore();
  const pending = useRef(new Set<string | number>()).current;
  /**
   * Ignores a second press while a request is pending. The list of bookmarks changes only after the server's
   * response, so the second press would send the same change again.
   */
  const send = async (mark: string | number, write: () => Promise<unknown>) => {
    if (pending.has(mark)) return;
    pending.add(mark);
    try {
      await write();
    } finally {
      pending.delete(mark);
    }
  };
  const add = (marks: Marks) => {
    if (app.selectUserEnrollmentState() !== EnrollmentState.PURCHASED) return;
    const position = player.current?.getCurrentPosition() ?? atStart;
    const second = Math.floor(position.currentVideoTime);
    if (marks.some(({ timeStamp }) => Math.floor(timeStamp) === second)) return;
    const lesson = app.selectCurrentLessonDetails();
    const entry = {
      lesson_id: app.selectCurrentLessonId(),
      section_id: lesson?.sectionId,
      course_id: app.selectCurrentCourseId(),
      note_type: noteBookType.BOOKMARK,
      product_type: 0,
      link: bookmarkLinkOf({ ...position, currentVideoTime: second }),
      tag: lesson?.lessonTitle ?? "",
      notes: null,
      quiz_id: 0,
      question_id: 0,
      quiz_section_id: 0,
      ...(isEmbedded && { content_type: lesson?.lessonType, slide_number: position.currentSlide }),
    };
    // In the embedded player, a slide has only one bookmark, also while it plays.
    const place = isEmbedded ? position.currentSlide : entry.link;
    void send(`${entry.lesson_id}:${place}`, () => app.doAddNoteBook(entry, Date.now()));
  };
  return (isBookmarked, entryId, isAudioVideo, marks) => {
    if (isAudioVideo) add(marks);
    else if (!isBookmarked) add([]);
    else if (entryId) void send(entryId, () => app.doDeleteNotes(entryId, Date.now()));
  };
}
