/*
 * Opens what a tapped entry refers to and then reports the visit. Bookmarks of questions lead to
 * the solution player, or to the purchase prompt if the course wasn't bought. Other entries are
 * resolved to a lesson and a position, which are handed to the callbacks of the screen. The
 * current time is passed in, so the result depends on the arguments alone.
 */
import {
  BookmarkProductType,
  CourseType,
  EnrollmentState,
  noteBookType,
  QUIZ_MODE,
  RESULT_TYPE,
} from "@/core/enums";
import type {
  BookmarkVisit,
  LessonAccess,
  NoteBookCardProps,
  NoteBookEntry,
  NoteBookScreenData,
} from "./entryModels";

const isQuestionBookmark = ({ noteBookType: type, productType }: NoteBookEntry): boolean =>
  type === noteBookType.BOOKMARK && productType === BookmarkProductType.QUESTION;

type FindSlide = NoteBookCardProps["callbacks"]["getSlideNumber"];

/** Lesson and position that the entry refers to. Undefined if the current course doesn't contain the lesson. */
export function findLesson(
  entry: NoteBookEntry,
  { courseData }: NoteBookScreenData,
  findSlide: FindSlide,
  now: number,
): LessonAccess | undefined {
  const { courseId, sectionId, lessonId, srcName, timeStamp, noteBookId = 0 } = entry;
  const section = courseData.currentCourseSections?.sectionDetails?.[sectionId ?? 0];
  // Entries outlive the course structure: if the section is gone, there is no lesson to open.
  if (!courseId || !sectionId || !section || courseData.currentCourseType !== CourseType.COURSE)
    return undefined;
  const slides = courseData.currentCourseLessons?.lessonDetails?.[lessonId ?? 0]?.slides;
  // -1 means no slide. Index 0 is a valid slide, so the check below compares with -1 instead of
  // testing for a truthy value.
  const slide = srcName && slides ? findSlide(srcName, slides.slideDetails) : -1;
  // An entry without a lesson opens the first lesson of its section. Adding the time to the entry
  // id gives a new value when the same entry is tapped again later, for example 4 + 1000 = 1004. A
  // time of 0 is left out.
  return {
    courseId,
    sectionId,
    lessonId: lessonId || section.lessonIds?.[0],
    autoScrollLessonTs: now,
    currentBookMarkIdTs: noteBookId + now,
    ...(slide !== -1 && { initialSlideIdx: slide }),
    ...(timeStamp && { initialSlideSeekPos: timeStamp }),
  };
}

function openLesson({ item, data, callbacks }: NoteBookCardProps, now: number) {
  const lesson = findLesson(item, data, callbacks.getSlideNumber, now);
  if (!lesson) return;
  callbacks.SetCurrentAccessingLesson(lesson, lesson.lessonId);
  if (data.common?.isAllNotesScreen) callbacks.navigateBack();
}

function openQuestion({ item, data, callbacks }: NoteBookCardProps, tellToBuy: () => void) {
  const { quizId, questionId, lessonId } = item;
  if (!quizId) return;
  if (data.courseData.userEnrollmentState !== EnrollmentState.PURCHASED) return tellToBuy();
  callbacks.navigateToSolutionPlayer(
    quizId,
    questionId,
    QUIZ_MODE.SOLUTION_MODE,
    lessonId || 0,
    RESULT_TYPE.FIRST,
  );
}

const describeVisit = ({ item, data }: NoteBookCardProps): BookmarkVisit => ({
  post_id: data.courseData.currentCourseId || 0,
  bookmark_id: item.noteBookId || 0,
  category_id: 0,
  subProduct_id: item.lessonId || 0,
  product_type: item.productType,
});

export function openEntry(props: NoteBookCardProps, tellToBuy: () => void, now: number): void {
  if (isQuestionBookmark(props.item)) openQuestion(props, tellToBuy);
  else openLesson(props, now);
  // Runs even if the lesson wasn't found or the course has to be bought first.
  props.doSendBookmarkVisitedEvent?.(describeVisit(props));
}
