import { AppendSuffixZero, convertSecToTime, getSlideNumber } from "@/core/utils";
import type { AccessingLessonRequest, Lesson, Sections } from "@/courses";
import type { Translate } from "@/i18n";
import type { DiscussionDetails } from "../models";
import { bookmarkLinkOf, isDocument, type LessonPosition } from "../notebook/position";

/** Where in the lesson a question was asked: "…?link:2:75:intro.mp4". */
function readPlace(link: string | null) {
  const place = link?.split("?")[1];
  if (!place) return undefined;
  const [, slide, seconds, ...name] = place.split(":");
  return { slide: Number(slide) || 0, seconds: Number(seconds) || 0, key: name.join(":") };
}

/** The way back to the place, in words; nothing where the lesson begins. */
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

/** Opens the lesson where the question was asked; nothing when the course in view doesn't hold it. */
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
    // Lets a second press on the same time lead there again.
    currentBookMarkIdTs: now,
    ...(slide > -1 && { initialSlideIdx: slide }),
    ...(place?.seconds && { initialSlideSeekPos: place.seconds }),
  };
}

/** "/learn//algebra/12/345?link:1:30:intro.mp4": the bundle is empty for a course of its own. */
export const questionLink = (
  names: [bundleSeo: string | null, courseSeo: string | null],
  lesson?: { sectionId: number; lessonId: number; position: LessonPosition },
): string => {
  const course = ["/learn", ...names.map((name) => name ?? "")].join("/");
  if (!lesson) return course;
  return `${course}/${lesson.sectionId}/${lesson.lessonId}?link:${bookmarkLinkOf(lesson.position)}`;
};
