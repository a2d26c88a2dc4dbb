import { type TimeValue, timeAtSchool, toDate } from "@/core/utils";
import { checkIsCourseExpired } from "@/courses";
import type { CompletionMap } from "./models";

type HiddenLessons = readonly number[] | null;

function countCompleted(completion: CompletionMap | null | undefined, id: number, hidden?: HiddenLessons) {
  const completed = completion?.[id] ?? [];
  return hidden?.length ? completed.filter((lesson) => !hidden.includes(lesson)).length : completed.length;
}

/** Percentage of a product's lessons or tests that the learner has completed. */
export function calculateCourseCompletion(
  completion: CompletionMap | null | undefined,
  id: number,
  total: number,
  hidden?: HiddenLessons,
): number {
  if (total === 0) return 0;
  const completed = countCompleted(completion, id, hidden);
  const visible = (total || 0) - (hidden?.length ?? 0);
  if (visible === 0) return completed ? 100 : 0;
  return Math.min(100, Math.round((completed / visible) * 100));
}

/**
 * The number of completed lessons and of all lessons, without hidden lessons. Returns 0 instead of an object if the
 * product has no lessons.
 */
export function totalCompletedLessonExcludedHidden(
  completion: CompletionMap | null | undefined,
  id: number,
  total: number,
  hidden?: HiddenLessons,
) {
  if (total === 0) return 0;
  return {
    totalCompletedLessonExcludesHiddenLesson: countCompleted(completion, id, hidden),
    totalLessonExludesHiddenLesson: total - (hidden?.length ?? 0),
  };
}

/** Whether the learner's access has expired. The day of `endDate` is the last day with access. */
export const isCourseExpired = (endDate?: TimeValue | null): boolean => checkIsCourseExpired(endDate);

export function getDiscountPercentage(price = 0, discountPrice = 0): number {
  if (!price || !discountPrice) return 0;
  return Math.round(((price - discountPrice) / price) * 100);
}

/** Returns the products with their ids. An unknown product only has its id. */
export const getProductDataArray = <Product extends object>(
  ids: readonly number[] = [],
  products: Readonly<Record<number, Product | undefined>> = {},
): (Partial<Product> & { id: number })[] => ids.map((id) => ({ ...(products[id] as Product), id }));

export const getLiveStartStatus = (startTime: TimeValue): boolean =>
  toDate(startTime).getTime() <= timeAtSchool();
