import { searchTitles } from "@/core/utils";
import type { CourseDetails, ProductSummary } from "@/courses";

/** The products of a bundle with a matching title. Messenger groups are left out. */
export function findMembers(members: CourseDetails["bundleCourses"] | undefined, text: string) {
  const { courses, test, testSeries } = members ?? {};
  // If two products have the same id, the later one is used.
  const searched: ProductSummary[] = Object.values({
    ...courses?.coursesDetails,
    ...test?.testsDetails,
    ...testSeries?.testSeriesDetails,
  });
  return searchTitles(searched, text, ({ courseTitle }) => courseTitle);
}
