import type { AskType } from "@/core/enums";
import type { SlideFile } from "@/core/utils";
import type { SendResult } from "@/ui-mobile/calls";

type Id = number;

/** A note or a bookmark. */
export interface NoteBookEntry {
  noteBookId?: Id;
  /** 0 for a note, 1 for a bookmark. */
  noteBookType: number;
  /** One of `BookmarkProductType`. */
  productType?: number;
  /** The text as the server stores it: encoded, and HTML if it was written on the web. `readWritten` converts it. */
  notesText?: string | null;
  notesTag?: string | null;
  courseId?: Id | null;
  sectionId?: Id | null;
  lessonId?: Id | null;
  quizId?: Id | null;
  questionId?: Id | null;
  /** File name of the bookmarked slide. */
  srcName?: string | null;
  slideNumber?: number | null;
  /** Position in seconds, or 0 if the entry has none. */
  timeStamp?: number | null;
}

type SlideDetails = Readonly<Record<number, SlideFile | null | undefined>>;

interface NotedLesson {
  /** One of `lessonsType`. */
  lessonType?: number;
  slides?: { slideDetails?: SlideDetails } | null;
}

export interface NoteBookScreenData {
  courseData: {
    currentCourseId?: Id | null;
    currentCourseType?: number;
    userEnrollmentState?: number;
    currentCourseLessons?: { lessonDetails?: Readonly<Record<Id, NotedLesson | undefined>> } | null;
    currentCourseSections?: {
      sectionDetails?: Readonly<Record<Id, { lessonIds?: readonly Id[] } | undefined>>;
    } | null;
  };
  common?: { isAllNotesScreen?: boolean };
}

/** Lesson to open, with an optional position in it. */
export interface LessonAccess {
  courseId: Id;
  sectionId: Id;
  lessonId: Id | undefined;
  autoScrollLessonTs: number;
  /** Changes on every tap, so that the same bookmark can be opened again. */
  currentBookMarkIdTs: number;
  initialSlideIdx?: number;
  initialSlideSeekPos?: number;
}

export interface NoteBookCallbacks {
  convertSecondsToDisplayFormat: (seconds: number) => string;
  getSlideNumber: (srcName: string, slides?: SlideDetails) => number;
  SetCurrentAccessingLesson: (access: LessonAccess, lessonId: Id | undefined) => void;
  navigateToSolutionPlayer: (
    quizId: Id,
    questionId: Id | null | undefined,
    mode: number,
    lessonId: Id,
    resultType: number,
  ) => void;
  navigateBack: () => void;
}

export interface BookmarkVisit {
  post_id: Id;
  bookmark_id: Id;
  category_id: Id;
  subProduct_id: Id;
  product_type: number | undefined;
}

export interface EditedNote {
  noteBookId: Id;
  notesTag: string;
  notesText: string;
}

export interface NoteBookCardProps {
  item: NoteBookEntry;
  data: NoteBookScreenData;
  callbacks: NoteBookCallbacks;
  /** True in the list of all notes of a course. The card then opens its own sheet for editing the note. */
  isCourseLevel?: boolean;
  onEditPress?: (note: EditedNote) => void;
  onDeletePress?: (noteBookId: Id) => void;
  onSubmit?: (type: AskType, text: string, note: { id: Id; tag: string }) => SendResult;
  doSendBookmarkVisitedEvent?: (visit: BookmarkVisit) => void;
}
