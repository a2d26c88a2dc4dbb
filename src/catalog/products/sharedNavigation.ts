import { navigatorScreens as screens } from "@/core/constants";
import type { SearchTypes } from "@/core/enums";
import type { LessonParams } from "@/courses";
import { navigate, replace } from "@/navigation";

/** A lesson, or a product to begin with, and the names that links to it have. */
export interface LessonTarget extends LessonParams {
  /** Of the bundle through which the course is opened. */
  bundleSeo?: string | null;
  lessonId?: number;
  sectionId?: number;
  testSeries?: boolean;
}

/** A new search takes the place of the one in view. */
export function navigateToGlobalSearch(
  search: string,
  currentScreen: string | null,
  searchType: SearchTypes,
): void {
  const go = currentScreen === screens.GLOBAL_SEARCH ? replace : navigate;
  go(screens.GLOBAL_SEARCH, { search, searchType });
}

/** Opens a lesson. Those of a test series are reached from the page about it. */
export function navigateToLessonPlayer(target: LessonTarget, isReplacing = false): void {
  const { bundleSeo, courseSeo, testSeries } = target;
  const names = bundleSeo
    ? { productSeo: bundleSeo, subProductSeo: courseSeo }
    : { productSeo: courseSeo, subProductSeo: "" };
  const screen = testSeries ? screens.COURSE_DETAILS : screens.LESSON_PLAYER;
  const go = isReplacing ? replace : navigate;
  go(screen, { ...target, ...names });
}
