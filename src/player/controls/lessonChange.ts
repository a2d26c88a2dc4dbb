import { LessonPositionType, SlideState } from "@/core/enums";
import { lessonChangeOverlayTimerAction as atEnd, lessonChangeMode, type SlideInfo } from "../core";

const { FIRST_LESSON, LAST_LESSON, SINGLE_LESSON } = LessonPositionType;

export interface ChangeSetup {
  lessonChangeText: string;
  /**
   * True if the learner has reached the end of the lesson. The overlay then lets the learner mark the lesson as
   * completed, repeat it, or open the next lesson.
   */
  isCompletion: boolean;
  /** Length of the countdown in seconds, or 0 if there is no countdown. */
  seconds: number;
  hasNext: boolean;
  actionOnTimerExpiry: number;
}

interface Asked {
  lessonChangeType: number;
  isAutoChangeLesson: boolean;
  lessonPosition: LessonPositionType | null;
  slides: readonly Pick<SlideInfo, "slideState">[];
}

const brief = (lessonChangeText: string, actionOnTimerExpiry: number): ChangeSetup => ({
  lessonChangeText,
  isCompletion: false,
  seconds: 1,
  hasNext: false,
  actionOnTimerExpiry,
});

const { DISMISS_DIALOG_ON_TIMER_EXPIRY, NAVIGATE_ON_TIMER_EXPIRY, KEEP_CURRENT_DIALOG } = atEnd;

/**
 * Returns the text of the overlay at the beginning or the end of a lesson, and what happens when its countdown ends.
 */
export function setupChange({
  lessonChangeType,
  isAutoChangeLesson,
  lessonPosition,
  slides,
}: Asked): ChangeSetup {
  const isSingle = lessonPosition === SINGLE_LESSON;
  if (lessonChangeType === lessonChangeMode.GOTO_PREV_LESSON)
    return isSingle || lessonPosition === FIRST_LESSON
      ? brief("You Are In First Lesson", DISMISS_DIALOG_ON_TIMER_EXPIRY)
      : brief("Opening Previous Lesson", NAVIGATE_ON_TIMER_EXPIRY);
  const isLast = isSingle || lessonPosition === LAST_LESSON;
  const isUnfit = slides.length === 1 && slides[0].slideState !== SlideState.READY;
  if (!isAutoChangeLesson || isUnfit)
    return isLast
      ? brief("You Are In Last Lesson", DISMISS_DIALOG_ON_TIMER_EXPIRY)
      : brief("Opening Next Lesson", NAVIGATE_ON_TIMER_EXPIRY);
  return {
    lessonChangeText: "Lesson Completed",
    isCompletion: true,
    seconds: isLast ? 0 : 5,
    hasNext: !isLast,
    actionOnTimerExpiry: isLast ? KEEP_CURRENT_DIALOG : NAVIGATE_ON_TIMER_EXPIRY,
  };
}
