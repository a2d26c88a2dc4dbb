import { checkIsCourseExpired, isProductEnrolledOrPurchased } from "@/courses";
import { EnrollmentState } from "@/ui-mobile/enums";
import type { ProductsData } from "../models/products";
import type { CatalogAnswer } from "./answers";
import { hasNoLessons } from "./productList";

type Access = [id: number, state: EnrollmentState, end?: string | null];

const open = (all: Access[]) =>
  new Map(
    all.flatMap(([id, state, end]) =>
      isProductEnrolledOrPurchased(state) && !checkIsCourseExpired(end) ? [[id, state] as const] : [],
    ),
  );

/** What the learner has come by, or lost, elsewhere. A purchase in the app tells by itself what it changes. */
export function changedAccess(held: ProductsData, { enrolled_courses }: CatalogAnswer): number[] {
  if (!held.lastFetchTime || held.isPurchaseAwaited) return [];
  const before = open(
    Object.entries(held.courses).map(([id, { enrollmentState, courseEpiryTime }]) => [
      Number(id),
      enrollmentState,
      courseEpiryTime,
    ]),
  );
  const now = open(
    enrolled_courses
      .filter(({ course }) => !hasNoLessons(course))
      .map(({ course, activation_type, exam_date }) => [
        course.id,
        activation_type ?? EnrollmentState.NOT_ENROLLED,
        exam_date,
      ]),
  );
  return [...new Set([...before.keys(), ...now.keys()])].filter((id) => before.get(id) !== now.get(id));
}
