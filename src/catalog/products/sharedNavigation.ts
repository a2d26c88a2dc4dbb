import { navigatorScreens as screens } from "@/core/constants";
import type { SearchTypes } from "@/core/enums";
import type { LessonParams } from "@/courses";
import { navigate, replace } from "@/navigation";

/** The route parameters for opening a lesson, or a product without a particular lesson. */
export interface LessonTarget extends LessonParams {
  /** URL name of the bundle in which the course opens. */
  bundleSeo?: string | null;
  lessonId?: number;
  sectionId?: number;
  testSeries?: boolean;
}

/**
 * Opens the search page. A new search replaces the current search page, so that going back skips the old search.
 */
export function navigateToGlobalSearch(
  search: string,
  currentScreen: string | null,
  searchType: SearchTypes,
): void {
  const go = currentScreen === screens.GLOBAL_SEARCH ? replace : navigate;
  go(screens.GLOBAL_SEARCH, { search, searchType });
}

/** Opens a lesson. For a lesson of a test series, the page of the series opens. */
export function navigateToLessonPlayer(target: LessonTarget, isReplacing = false): void {
  const { bundleSeo, courseSeo, testSeries } = target;
  const names = bundleSeo
    ? { productSeo: bundleSeo, subProductSeo: courseSeo }
    : { productSeo: courseSeo, subProductSeo: "" };
  const screen = testSeries ? screens.COURSE_DETAILS : screens.LESSON_PLAYER;
  const go = isReplacing ? replace : navigate;
  go(screen, { ...target, ...names });
}
