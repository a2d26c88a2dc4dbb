/*
 * Separates current products from earlier purchases, based on the state and kind in `records`. The
 * records must therefore be filled before the call. The arguments aren't changed; the result has
 * new lists where ids were moved.
 */
import { EnrollmentState } from "@/core/enums";
import { checkIsCourseExpired } from "@/courses";
import type { CoursesIds, ProductsData } from "../models/products";
import { isSubscription, noIds } from "./kinds";
import { isSoldOnce } from "./listing";

export const noLegacy = (): ProductsData["legacyCourses"] => ({
  bundleIds: [],
  courseIds: [],
  mockTestIds: [],
  testSeriesIds: [],
});

/**
 * Moves products that the learner bought under an earlier pricing model of the school to `legacyCourses`. If the school
 * now sells single products, the moved products are subscriptions. Otherwise, they are single products.
 */
export function setEarlierPurchasesApart(
  enrolledCourses: CoursesIds,
  allEnrolledIds: number[],
  records: ProductsData["courses"],
) {
  // An id without a record doesn't count as bought.
  const isBought = (id: number) => records[id]?.enrollmentState === EnrollmentState.PURCHASED;
  const isSubscribed = (id: number) => isSubscription(records[id]?.courseType);
  if (isSoldOnce()) {
    const bundleIds = enrolledCourses.bundleIds.filter((id) => isBought(id) && isSubscribed(id));
    const isOther = (id: number) => !bundleIds.includes(id);
    // Here the moved ids also leave `allEnrolledIds`, whereas the other branch returns that list
    // unchanged.
    return {
      enrolledCourses: { ...enrolledCourses, bundleIds: enrolledCourses.bundleIds.filter(isOther) },
      allEnrolledIds: allEnrolledIds.filter(isOther),
      legacyCourses: { ...noLegacy(), bundleIds },
    };
  }
  // `isBought` has to come first, because it rules out ids without a record before `records[id]`
  // is read.
  const isHeld = (id: number) => isBought(id) && !checkIsCourseExpired(records[id].courseEpiryTime);
  const { bundleIds, courseIds, mockTestIds, testSeriesIds } = enrolledCourses;
  // An expired purchase ends up in no list by kind, but its id stays in `allEnrolledIds`.
  return {
    enrolledCourses: noIds(),
    allEnrolledIds,
    legacyCourses: {
      bundleIds: bundleIds.filter((id) => isHeld(id) && !isSubscribed(id)),
      courseIds: courseIds.filter(isHeld),
      mockTestIds: mockTestIds.filter(isHeld),
      testSeriesIds: testSeriesIds.filter(isHeld),
    },
  };
}
