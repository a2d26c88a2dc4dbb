import { pathOf, queryOf } from "./webPath";
import { webRoutes } from "./webRoutes";

interface LessonPage {
  productSeo: string;
  /** The course's name. Only set if `productSeo` is the name of a bundle that contains the course. */
  subProductSeo?: string;
  sectionId: string | number;
  lessonId: string | number;
  testSeries?: boolean | number;
  search?: string;
  embedPlayer?: string | boolean;
  embedHeader?: string | boolean;
  template?: string;
  disableLessonChange?: string | boolean;
  redirectionSource?: string;
}

export function lessonPlayer({
  productSeo,
  subProductSeo,
  sectionId,
  lessonId,
  testSeries,
  search,
  ...options
}: LessonPage): string {
  const product = productSeo && subProductSeo ? `${productSeo}/${subProductSeo}` : productSeo;
  // `testSeries` has to come first in the query, because the app recognises lessons of test series by the
  // beginning of the query.
  const query = queryOf({
    testSeries: testSeries ? 1 : undefined,
    search: search ? encodeURIComponent(search) : undefined,
    ...options,
  });
  const path = `/learn/home/${product}/section/${sectionId}/lesson/${lessonId}`;
  return path + (query || (subProductSeo ? "" : "?"));
}

interface TestPage {
  id: string | number;
  qId?: string | number;
  mode?: number;
  resultType?: number;
  lessonId?: string | number;
}

const testPath =
  (pattern: "/learn/mock-test/[id]" | "/learn/mock-test/[id]/report/solutions") =>
  ({ id, qId = 0, mode = 0, resultType = 1, lessonId = 0 }: TestPage): string =>
    pathOf(pattern)({ id }) + queryOf({ id, mode, qId, resultType, lessonId: lessonId || undefined });

export const testPlayer = testPath(webRoutes.testPlayer);
export const solutionPlayer = testPath(webRoutes.solutionPlayer);
