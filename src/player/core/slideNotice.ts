import { EsignStatus, lessonsType } from "@/core/enums";
import { useStore } from "@/core/store";
import type { CourseDetails, Lesson } from "@/courses";
import type { TextKey } from "@/i18n";
import { slideStatus } from "./constants";
import type { LessonData, SlideInfo } from "./models";

export type SlideNotice = "scheduled" | "recording" | { text: TextKey };

const isRecording = ({ slideState, bookmarkFileName }: SlideInfo) =>
  slideState === slideStatus.UPLOADING_RECORDING && bookmarkFileName?.startsWith("kvoliveRecording");

/** Returns the reason why the slide can't be played, or undefined if it can be played. */
function noticeFor(
  data: SlideInfo,
  params: LessonData,
  lesson?: Pick<Lesson, "unlocksAt"> | null,
  course?: Pick<CourseDetails, "esignStatus" | "userEsignStatus"> | null,
): SlideNotice | undefined {
  const unlocks = lesson?.unlocksAt;
  if (unlocks && !unlocks.isReleased && unlocks.releaseDate && unlocks.lessonReleaseDateInMiliSeconds)
    return "scheduled";
  if (params.lessonType === lessonsType.CODE) return { text: "code_not_supported_in_mobile" };
  if (params.lessonType === lessonsType.ATTACHMENT_LESSON && params.isFreeCourse)
    return { text: "attachment_not_supported_in_mobile" };
  const mustSign =
    course?.esignStatus === EsignStatus.ESIGN_REQUIRED &&
    course.userEsignStatus !== EsignStatus.ESIGN_SUCCESS;
  if (mustSign) return { text: "pan_verification_required" };
  if (isRecording(data)) return "recording";
  return data.slideState === slideStatus.SLIDE_READY ? undefined : { text: "Lesson_under_construction" };
}

/**
 * Notice that is shown instead of a slide that can't be played. Its background is light, so the controls over it must
 * be dark.
 */
export function useSlideNotice(data: SlideInfo, params: LessonData): SlideNotice | undefined {
  const { currentLessonDetails, currentCourseDetails } = useStore(
    "selectCurrentLessonDetails",
    "selectCurrentCourseDetails",
  );
  return noticeFor(data, params, currentLessonDetails, currentCourseDetails);
}
