import { searchTitles } from "@/core/utils";
import type { CourseDetails, ProductSummary } from "@/courses";

/** Finds products of a bundle by their titles. Messenger groups are left out. */
export function findMembers(members: CourseDetails["bundleCourses"] | undefined, text: string) {
  const { courses, test, testSeries } = members ?? {};
  // If products of different kinds have the same id, only the product from the last of these lists is searched.
  const searched: ProductSummary[] = Object.values({
    ...courses?.coursesDetails,
    ...test?.testsDetails,
    ...testSeries?.testSeriesDetails,
  });
  return searchTitles(searched, text, ({ courseTitle }) => courseTitle);
}
