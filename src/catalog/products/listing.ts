import { getCustomerConfig } from "@/core/config";
import { SCHOOL_PRICING_MODELS } from "@/core/constants";
import { CourseType, EnrollmentState } from "@/core/enums";
import { isPellumoInAppMode } from "@/core/utils";
import { checkIsCourseExpired } from "@/courses";
import type { CoursesIds } from "../models/products";
import type { EnrolmentAnswer, ProductAnswer } from "./answers";
import { isSubscription, kindLists } from "./kinds";
import { isSoldInApp } from "./productsQuery";

type List = keyof CoursesIds | undefined;

export const isSoldOnce = () => getCustomerConfig().pricing_model === SCHOOL_PRICING_MODELS.ONE_TIME_PAYMENT;
const isSubscriptionSchool = () =>
  getCustomerConfig().pricing_model === SCHOOL_PRICING_MODELS.SUBSCRIPTION_TYPE;

const listOf = ({ course_type }: ProductAnswer): List => kindLists[course_type ?? 0]?.ids;
const isEmptyCourse = ({ course_type, lesson_count }: ProductAnswer) =>
  course_type === CourseType.COURSE && !lesson_count;

/**
 * If the school sells its products through the phone's app store, these kinds of products are listed even if the app
 * store doesn't have them.
 */
const alwaysListed: unknown[] = [
  CourseType.TELEGRAM,
  CourseType.EBOOK,
  CourseType.PODCAST,
  CourseType.WEBINAR,
  CourseType.DIGITAL_PRODUCT,
];

const isWithinReach = (product: ProductAnswer, id: number, inStore: ReadonlySet<number>) =>
  inStore.has(id) || product.is_free === true || isSubscriptionSchool();

/**
 * The list in which a product is offered. Undefined if the product isn't offered, for example because the school sells
 * through the phone's app store, and the app store doesn't have the product.
 */
export function offeredIn(product: ProductAnswer, inStore: ReadonlySet<number>): List {
  if (isEmptyCourse(product)) return undefined;
  if (!isSoldInApp() || (getCustomerConfig().IS_PELLUMO_APP && !isPellumoInAppMode())) return listOf(product);
  if (isSubscription(product.course_type)) return undefined;
  const list = listOf(product);
  if (!list) return "courseIds";
  const isListed = alwaysListed.includes(product.course_type) || isWithinReach(product, product.id, inStore);
  return isListed ? list : undefined;
}

const tried: unknown[] = [EnrollmentState.ENROLLED, EnrollmentState.FREE_PURCHASE];

/** The list that shows a product which the learner has. Undefined if no list shows the product. */
export function enrolledIn(enrolment: EnrolmentAnswer, inStore: ReadonlySet<number>): List {
  const { course, course_id, activation_type: state, exam_date } = enrolment;
  const list = listOf(course);
  if (!isSoldInApp() || (getCustomerConfig().is_pellumo_ios_enabled && !isPellumoInAppMode()))
    return list ?? "courseIds";
  const isBought = state === EnrollmentState.PURCHASED && !checkIsCourseExpired(exam_date);
  if (isSubscription(course.course_type)) return isBought ? "bundleIds" : undefined;
  if (!list) return "courseIds";
  if (isEmptyCourse(course)) return undefined;
  const isCourse = course.course_type === CourseType.COURSE;
  const isTried = tried.includes(state) && !(isCourse && checkIsCourseExpired(exam_date));
  return isBought || isTried || isWithinReach(course, course_id, inStore) ? list : undefined;
}
