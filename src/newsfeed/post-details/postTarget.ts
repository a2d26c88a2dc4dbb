import { PostContentTypes } from "@/core/enums";
import { courseType } from "@/courses";
import type { FeedsBundleData } from "../feeds/screenData";

type Opened = Pick<
  FeedsBundleData,
  | "currentFeedDetails"
  | "currentFeedsPostContentType"
  | "currentFeedCourseContent"
  | "currentFeedLessonContent"
  | "currentFeedsPostTypeDetails"
>;

/** What a post shows instead of itself: the name of the way there, and what it takes. */
export type PostTarget =
  | { way: "sections"; course: number; slug: string }
  | { way: "lessons"; seoTitle: string; course: number; kind: number }
  | { way: "product"; seoTitle: string; course: number; kind: number }
  | { way: "lesson"; seoTitle: string; course: number; lesson: number; section?: number; slug: string }
  | { way: "signIn" };

const lessons: readonly string[] = [
  PostContentTypes.VIDEO,
  PostContentTypes.LESSON_CONTENT,
  PostContentTypes.SLIDE,
];

/** Where a post leads that holds a course or a lesson; nothing for a post to read here. */
export function postTarget(opened: Opened, isSignedIn: boolean): PostTarget | undefined {
  const { currentFeedCourseContent: course, currentFeedLessonContent: lesson } = opened;
  const kind = opened.currentFeedsPostContentType;
  const slug = opened.currentFeedDetails?.feedSlugId ?? "";
  const { courseId = 0, seoTitle } = course ?? {};
  if (kind === PostContentTypes.COURSE_EMBED)
    return courseId ? { way: "sections", course: courseId, slug } : undefined;
  if (kind === PostContentTypes.PROMO) {
    if (!seoTitle || !courseId) return undefined;
    const way = course?.courseType === courseType.COURSE ? "lessons" : "product";
    return { way, seoTitle, course: courseId, kind: course?.courseType ?? 0 };
  }
  if (!lessons.includes(kind)) return undefined;
  if (!isSignedIn) return { way: "signIn" };
  if (!seoTitle || !lesson?.courseId || !lesson.lessonId) return undefined;
  const { courseId: owner, lessonId, sectionId } = lesson;
  return { way: "lesson", seoTitle, course: owner, lesson: lessonId, section: sectionId, slug };
}
