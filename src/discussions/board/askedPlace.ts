import { AppendSuffixZero, convertSecToTime, getSlideNumber } from "@/core/utils";
import type { AccessingLessonRequest, Lesson, Sections } from "@/courses";
import type { Translate } from "@/i18n";
import type { DiscussionDetails } from "../models";
import { bookmarkLinkOf, isDocument, type LessonPosition } from "../notebook/position";

/** Parses the place in the lesson from a question's link, such as "…?link:2:75:intro.mp4". */
function readPlace(link: string | null) {
  const place = link?.split("?")[1];
  if (!place) return undefined;
  const [, slide, seconds, ...name] = place.split(":");
  return { slide: Number(slide) || 0, seconds: Number(seconds) || 0, key: name.join(":") };
}

/**
 * Label for the place in the lesson where the question was asked. The label is empty for the first slide and
 * for the beginning of a video.
 */
export function placeLabel(link: string | null, t: Translate<"discussion">): string {
  const place = readPlace(link);
  if (!place) return "";
  const seconds = Math.trunc(place.seconds);
  if (place.slide > 0) return t("discussionTag.slide", { slideNo: place.slide + 1 });
  if (isDocument(place.key)) return t("discussionTag.pdf", { pageNo: seconds || 1 });
  if (!seconds) return "";
  const { hours, minutes, seconds: rest } = convertSecToTime(seconds);
  return t("discussionTag.video", {
    hours: AppendSuffixZero(hours),
    minutes: AppendSuffixZero(minutes),
    seconds: AppendSuffixZero(rest),
  });
}

interface CourseInView {
  currentCourseLessons: { lessonDetails: Record<number, Lesson> } | null;
  currentCourseSections: Sections | null;
}

/**
 * Parameters for opening the lesson where the question was asked. Undefined if the current course doesn't contain this
 * lesson.
 */
export function lessonOf(
  question: DiscussionDetails,
  { currentCourseLessons, currentCourseSections }: CourseInView,
  now: number,
): AccessingLessonRequest | undefined {
  const { courseId, lessonId } = question;
  const lesson = currentCourseLessons?.lessonDetails[lessonId ?? 0];
  if (!courseId || !lessonId || !lesson?.sectionId) return undefined;
  if (!currentCourseSections?.sectionDetails[lesson.sectionId]) return undefined;
  const place = readPlace(question.lessonLink);
  const slide = place?.key && lesson.slides ? getSlideNumber(place.key, lesson.slides.slideDetails) : -1;
  return {
    courseId,
    lessonId,
    sectionId: lesson.sectionId,
    autoScrollLessonTs: now,
    // Changes on every tap, so that the player can jump to the same position again.
    currentBookMarkIdTs: now,
    ...(slide > -1 && { initialSlideIdx: slide }),
    ...(place?.seconds && { initialSlideSeekPos: place.seconds }),
  };
}

/**
 * Link to a course or lesson, such as "/learn//algebra/12/345?link:1:30:intro.mp4". The first segment after "/learn"
 * names the course bundle. It is empty if the course doesn't belong to a bundle.
 */
export const questionLink = (
  names: [bundleSeo: string | null, courseSeo: string | null],
  lesson?: { sectionId: number; lessonId: number; position: LessonPosition },
): string => {
  const course = ["/learn", ...names.map((name) => name ?? "")].join("/");
  if (!lesson) return course;
  return `${course}/${lesson.sectionId}/${lesson.lessonId}?link:${bookmarkLinkOf(lesson.position)}`;
};
