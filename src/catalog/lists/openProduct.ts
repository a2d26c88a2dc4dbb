import { getCustomerConfig } from "@/core/config";
import { navigatorScreens as screens } from "@/core/constants";
import { checkIsCourseExpired } from "@/courses";
import { navigate } from "@/navigation";
import { CourseType, EnrollmentState } from "@/ui-mobile/enums";
import type { CourseDetails } from "../models/products";

const owned: number[] = [EnrollmentState.ENROLLED, EnrollmentState.PURCHASED, EnrollmentState.FREE_PURCHASE];
const groups: number[] = [
  CourseType.BUNDLE,
  CourseType.SUBSCRIPTION_BUNDLE,
  CourseType.SUBSCRIPTION_TIER_BUNDLE,
  CourseType.BATCH,
];

/** Whether a course opens at its lessons, and not at the page that tells about it. */
function opensLessons({ enrollmentState: state, courseEpiryTime }: CourseDetails): boolean {
  if (state === EnrollmentState.FREE_PURCHASE && checkIsCourseExpired(courseEpiryTime)) return false;
  return owned.includes(state) || getCustomerConfig().pricing_model !== "one_time_payment";
}

/** Leads to a product, by its kind and by what the learner has of it. */
export function openProduct(id: number, product: CourseDetails): void {
  const isGroup = groups.includes(product.courseType);
  const params = {
    navigationId: Date.now(),
    courseId: isGroup ? 0 : id,
    bundleId: isGroup ? id : 0,
    courseSeo: product.courseSeoTitle,
  };
  const isCourse = product.courseType === CourseType.COURSE;
  const page = isCourse && opensLessons(product) ? screens.LESSON_PLAYER : screens.COURSE_DETAILS;
  navigate(product.courseType === CourseType.BATCH ? screens.BATCH_DASHBOARD : page, params);
}
