/*
 * Narrows a learner's enrolled and unenrolled product ids to those whose titles match a search
 * term. Each of the twelve lists is searched on its own, so matches are ranked within one kind of
 * product and never across kinds. A missing group or list gives an empty list, and an empty term
 * returns the lists as they are, in their given order.
 */
import { searchTitles } from "@/core/utils";
import type { ProductIdLists } from "../lists/renderData";
import type { CourseDetails, CoursesIds } from "../models/products";

interface Products {
  /**
   * Supplies the titles for both groups. An id without an entry here has an undefined title.
   */
  courses: Record<number, CourseDetails>;
  enrolledCourses?: Partial<CoursesIds>;
  unEnrolledCourses?: Partial<CoursesIds>;
}

/** The ids of products with a matching title. The best match comes first. */
const findIn = (ids: readonly number[] = [], term: string, courses: Products["courses"]) =>
  term ? searchTitles(ids, term, (id) => courses[id]?.courseTitle) : ids;

export function searchProducts(
  { courses, enrolledCourses: own, unEnrolledCourses: offered }: Products,
  term: string,
): ProductIdLists {
  const find = (ids?: readonly number[]) => findIn(ids, term, courses);
  return {
    enrolledCourseIds: find(own?.courseIds),
    enrolledMockTestIds: find(own?.mockTestIds),
    enrolledTestSeriesIds: find(own?.testSeriesIds),
    enrolledBundleIds: find(own?.bundleIds),
    enrolledBatchIds: find(own?.batchIds),
    enrolledTelegramIds: find(own?.telegramIds),
    unEnrolledCourseIds: find(offered?.courseIds),
    unEnrolledMockTestIds: find(offered?.mockTestIds),
    unEnrolledTestSeriesIds: find(offered?.testSeriesIds),
    unEnrolledBundleIds: find(offered?.bundleIds),
    unEnrolledBatchIds: find(offered?.batchIds),
    unEnrolledTelegramIds: find(offered?.telegramIds),
  };
}
