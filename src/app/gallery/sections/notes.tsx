import { useState } from "react";
import { DiscussionAndBookmarkAction, lessonsType } from "@/core/enums";
import { convertSecondsToDisplayFormat, getSlideNumber } from "@/core/utils";
import {
  DiscussionAndNoteBookModal,
  NoteBookCard,
  type NoteBookCardProps,
  ViewNotes,
} from "@/ui-mobile/notes";
import { Toast } from "@/ui-mobile/overlay";
import { Button } from "@/ui-mobile/text";
import type { GallerySection } from "../section";

const data: NoteBookCardProps["data"] = {
  courseData: {
    currentCourseId: 5,
    currentCourseType: 1,
    userEnrollmentState: 0,
    currentCourseLessons: {
      lessonDetails: { 1: { lessonType: lessonsType.SLIDE }, 2: { lessonType: lessonsType.VIDEO } },
    },
    currentCourseSections: { sectionDetails: { 7: { lessonIds: [1, 2] } } },
  },
};

const callbacks: NoteBookCardProps["callbacks"] = {
  convertSecondsToDisplayFormat,
  getSlideNumber,
  SetCurrentAccessingLesson: (_access, lessonId) => Toast.showToast(`Lesson ${lessonId}`),
  navigateToSolutionPlayer: (_quizId, questionId) => Toast.showToast(`Question ${questionId}`),
  navigateBack: () => undefined,
};

const place = { noteBookId: 1, courseId: 5, sectionId: 7 };
const bookmark = { ...place, noteBookType: 1, productType: 0, slideNumber: 3, timeStamp: 95 };
const text =
  "<p>Measure from the <b>principal planes</b>. The middle of the glass is only right for thin lenses, which ours are not.</p>";

const card = (item: NoteBookCardProps["item"]) => (
  <NoteBookCard
    isCourseLevel
    item={item}
    data={data}
    callbacks={callbacks}
    onSubmit={async (_type, note) => Toast.showToast(`Saved: ${note}`)}
    onDeletePress={() => Toast.showToast("Deleted")}
  />
);

function NoteViewer() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button text="Read the note" onPress={() => setOpen(true)} />
      <ViewNotes
        notesTag="Lenses"
        notesText="Measure from the principal planes."
        showViewNotesComponent={isOpen}
        toggleShowViewNotesComponent={() => setOpen(false)}
        openOptionsModal={() => Toast.showToast("Options")}
      />
    </>
  );
}

export const notes: GallerySection = {
  title: "Notes",
  specimens: [
    {
      name: "A note",
      show: card({ ...place, noteBookType: 0, notesTag: "Lenses", notesText: text, lessonId: 1 }),
    },
    { name: "A slide at a time", show: card({ ...bookmark, lessonId: 1 }) },
    { name: "A point in a video", show: card({ ...bookmark, lessonId: 2 }) },
    {
      name: "A question of a course not bought",
      show: card({
        ...bookmark,
        productType: 1,
        quizId: 6,
        questionId: 8,
        notesText: "What is the focal length?",
      }),
    },
    { name: "A note on a screen of its own", show: NoteViewer },
    {
      name: "What can be done with it",
      show: (
        <DiscussionAndNoteBookModal
          closeModal={() => Toast.showToast("Closed")}
          onPressEditOrDelete={(action) =>
            Toast.showToast(action === DiscussionAndBookmarkAction.EDIT ? "Edit" : "Delete")
          }
        />
      ),
    },
  ],
};
