import { searchTitles } from "@/core/utils";
import type { CourseDetails, ProductSummary } from "@/courses";

/** So many letters a match needs at least: until then the whole list stands. */
const SHORTEST = 3;

/** Groups on a messenger aren't searched for. */
const searched = ({ courses, test, testSeries }: CourseDetails["bundleCourses"]): ProductSummary[] =>
  Object.values({ ...courses?.coursesDetails, ...test?.testsDetails, ...testSeries?.testSeriesDetails });

/** Finds a bundle's products by their titles while somebody types. */
export function searchContent(bundle: CourseDetails | null, all: ProductSummary[], text: string) {
  const isSearching = text.trim().length >= SHORTEST && Boolean(bundle);
  const found =
    isSearching && bundle
      ? searchTitles(searched(bundle.bundleCourses), text, ({ courseTitle }) => courseTitle)
      : all;
  return { shown: found, isNothingFound: isSearching && !found.length };
}
