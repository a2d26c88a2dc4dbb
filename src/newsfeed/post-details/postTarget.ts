/*
 * Decides whether opening a post leads to another page and returns that page as a union told apart
 * by its way field. The kind of the post selects the branch, and a branch that lacks the ids it
 * needs returns undefined.
 */
import { courseType } from "@/courses";
import { postKind } from "@/ui-mobile/lesson-icons";
import type { FeedsBundleData } from "../feeds/screenData";

type Opened = Pick<
  FeedsBundleData,
  | "currentFeedDetails"
  | "currentFeedsPostContentType"
  | "currentFeedCourseContent"
  | "currentFeedLessonContent"
  | "currentFeedsPostTypeDetails"
>;

export type PostTarget =
  | { way: "sections"; course: number; slug: string }
  | { way: "lessons"; seoTitle: string; course: number; kind: number }
  | { way: "product"; seoTitle: string; course: number; kind: number }
  | { way: "lesson"; seoTitle: string; course: number; lesson: number; section?: number; slug: string }
  | { way: "signIn" };

/** Returns the page that opens in place of a post, or undefined if the post itself is shown. */
export function postTarget(opened: Opened, isSignedIn: boolean): PostTarget | undefined {
  const { currentFeedCourseContent: course, currentFeedLessonContent: lesson } = opened;
  const { page } = postKind(opened.currentFeedsPostContentType);
  const slug = opened.currentFeedDetails?.feedSlugId ?? "";
  const { courseId = 0, seoTitle } = course ?? {};
  if (page === "courseSections") return courseId ? { way: "sections", course: courseId, slug } : undefined;
  if (page === "promotedProduct") {
    if (!seoTitle || !courseId) return undefined;
    // Courses open on their lessons and other types on the product page, so the test's type 3
    // gives "product".
    const way = course?.courseType === courseType.COURSE ? "lessons" : "product";
    return { way, seoTitle, course: courseId, kind: course?.courseType ?? 0 };
  }
  if (page !== "lesson") return undefined;
  // Comes before the checks of the ids, so a visitor has to sign in even if the lesson is missing.
  if (!isSignedIn) return { way: "signIn" };
  if (!seoTitle || !lesson?.courseId || !lesson.lessonId) return undefined;
  // The course id comes from the lesson and can differ from the embedded course that supplies
  // seoTitle: in the test it is 13, not 12.
  const { courseId: owner, lessonId, sectionId } = lesson;
  return { way: "lesson", seoTitle, course: owner, lesson: lessonId, section: sectionId, slug };
}
