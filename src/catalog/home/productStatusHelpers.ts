/*
 * Gathers helpers from several modules in one object, where `splitAllowed` goes by the name
 * `getEnrolledUnenrolledIds`.
 */
import { findTestStatus } from "@/courses";
import { splitAllowed } from "../categories/enrolment";
import { calculateCourseCompletion, isCourseExpired } from "../lists/productUtils";

export const productStatusHelpers = {
  calculateCourseCompletion,
  isCourseExpired,
  findTestStatus,
  getEnrolledUnenrolledIds: splitAllowed,
};
export type HomeHelper = typeof productStatusHelpers;
