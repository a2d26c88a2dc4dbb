import { searchTitles } from "@/core/utils";
import type { CourseDetails, ProductSummary } from "@/courses";

/** The products of a bundle whose titles hold the text, but for groups on a messenger. */
export function findMembers(members: CourseDetails["bundleCourses"] | undefined, text: string) {
  const { courses, test, testSeries } = members ?? {};
  // A later kind wins on a shared id.
  const searched: ProductSummary[] = Object.values({
    ...courses?.coursesDetails,
    ...test?.testsDetails,
    ...testSeries?.testSeriesDetails,
  });
  return searchTitles(searched, text, ({ courseTitle }) => courseTitle);
}
