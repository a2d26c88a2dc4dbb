import { CoursePaymentMode, CourseType, courseStatus } from "@/core/enums";
import { courseAvailabilityMode, hasSyllabus, isBundleKind } from "../constants";
import type { BundleCourses, ProductSummary } from "../models/product";
import type { CurriculumLesson } from "../models/syllabus";
import type { CurriculumAnswer, MemberAnswer, ProductAnswer } from "./answers";

const isTests = (kind?: CourseType | null) => kind === CourseType.TEST || kind === CourseType.TEST_SERIES;

export const bundleCoursesSummary = (member: MemberAnswer): ProductSummary => ({
  courseId: member.id,
  courseType: member.course_type ?? CourseType.INVALID,
  coursePaymentMode: member.is_free ? CoursePaymentMode.FREE : CoursePaymentMode.PAID,
  courseAvailabilityMode: member.signup_type ?? courseAvailabilityMode.INVALID,
  courseAccessType: member.new_course_access_type ?? 0,
  courseStatus: member.status ?? courseStatus.INVALID,
  courseSeoTitle: member.seo_title ?? null,
  courseTitle: member.title ?? null,
  courseTag: member.tag ?? "",
  courseShortDescription: member.short_description ?? "",
  rating: member.rating ?? 0,
  numberOfFreeLessons: member.trial_lessons_count ?? 0,
  trialLessonCount: member.trial_lessons_count ?? 0,
  totalLessonCount: member.lesson_count ?? 0,
  lessonCount: isTests(member.course_type) ? 0 : (member.lesson_count ?? 0),
  testCount: isTests(member.course_type) ? (member.lesson_count ?? 0) : 0,
  coursesCount: 0,
  courseStartTime: member.start_time ?? null,
  courseEndTime: member.end_time ?? null,
  courseImageUrl: member.image_url ?? null,
});

/** A bundle's products of one kind. `details` and `ids` are the names of the result's two properties. */
function setDetailsForBundles<Details extends string, Ids extends string>(
  members: readonly MemberAnswer[],
  kind: CourseType,
  details: Details,
  ids: Ids,
) {
  const own = members.filter(({ course_type }) => course_type === kind);
  return {
    [details]: Object.fromEntries(own.map((member) => [member.id, bundleCoursesSummary(member)])),
    [ids]: own.map(({ id }) => id),
  } as Record<Details, Record<number, ProductSummary>> & Record<Ids, number[]>;
}

/** The products in a bundle, grouped by kind. */
export function getBundleCourses(members: readonly MemberAnswer[]): BundleCourses {
  const { COURSE, TEST_SERIES, TEST, EBOOK, PODCAST, WEBINAR, DIGITAL_PRODUCT, TELEGRAM, TRACK } = CourseType;
  return {
    courses: setDetailsForBundles(members, COURSE, "coursesDetails", "coursesIds"),
    testSeries: setDetailsForBundles(members, TEST_SERIES, "testSeriesDetails", "testSeriesIds"),
    test: setDetailsForBundles(members, TEST, "testsDetails", "testsIds"),
    ebooks: setDetailsForBundles(members, EBOOK, "ebooksDetails", "ebooksIds"),
    podcasts: setDetailsForBundles(members, PODCAST, "podcastsDetails", "podcastsIds"),
    webinars: setDetailsForBundles(members, WEBINAR, "webinarsDetails", "webinarsIds"),
    digitalProducts: setDetailsForBundles(
      members,
      DIGITAL_PRODUCT,
      "digitalProductsDetails",
      "digitalProductsIds",
    ),
    telegrams: setDetailsForBundles(members, TELEGRAM, "telegramsDetails", "telegramsIds"),
    tracks: setDetailsForBundles(members, TRACK, "tracksDetails", "tracksIds"),
    allBundleCoursesIds: members.map(({ id }) => id),
  };
}

/** Used for products that contain no other products. */
export const noMembers: BundleCourses = {
  courses: {},
  testSeries: {},
  test: {},
  ebooks: {},
  podcasts: {},
  webinars: {},
  digitalProducts: {},
  telegrams: {},
  tracks: {},
  allBundleCoursesIds: [],
};

/** The number of trial lessons, or for a bundle the number of products with trial lessons. */
export function calculateNoOfFreeLessons({ course_type, lessons, bundle_courses }: ProductAnswer): number {
  if (isBundleKind(course_type))
    return (bundle_courses ?? []).filter(({ trial_lessons_count }) => (trial_lessons_count ?? 0) > 0).length;
  if (!hasSyllabus(course_type) || course_type === CourseType.FREE_RESOURCE) return 0;
  return (lessons ?? []).filter(({ is_trial }) => is_trial).length;
}

/**
 * Returns the number of free products in a bundle. The tracks of a batch aren't counted, because a track is only a part
 * of its batch.
 */
export const calculateNoOfFreeCourses = (members: readonly MemberAnswer[], kind: CourseType): number =>
  members.filter(
    ({ is_free, course_type }) => is_free && !(kind === CourseType.BATCH && course_type === CourseType.TRACK),
  ).length;

/** The part of the syllabus that is visible before buying, by section name in the order of the response. */
export function setCurriculumData(lessons?: readonly CurriculumAnswer[] | null) {
  if (!lessons?.length) return null;
  const sections = new Map<string, CurriculumLesson[]>();
  for (const { section_name, lesson_name, preview_url } of lessons) {
    const own = sections.get(section_name) ?? [];
    sections.set(section_name, [...own, { title: lesson_name, previewUrl: preview_url }]);
  }
  return Object.fromEntries(sections);
}
