import { EnrollmentState } from "@/core/enums";
import { fileType } from "../constants";
import type { CourseDetails } from "../models/product";

/**
 * Changes a URL for trial files to the URL for buyers. The content host has the same files in another folder for
 * buyers.
 */
export const changeTrailSignedUrlToPaid = (address?: string | null): string | null =>
  address ? address.replace("/trial/", "/paid/") : null;

const packages: readonly number[] = [
  fileType.ENCRYPTED_SCORM,
  fileType.UNENCRYPTED_SCORM,
  fileType.ENCRYPTED_TINCAN,
  fileType.UNENCRYPTED_TINCAN,
  fileType.ENCRYPTED_HTML,
  fileType.UNENCRYPTED_HTML,
];

/** Whether a slide is a learning package that runs in a web view (SCORM, Tin Can or HTML). */
export const checkIsSTHLesson = (kind?: number): boolean => packages.includes(kind as number);

const isPaying = (state: EnrollmentState, isFreeCourse: boolean) =>
  isFreeCourse || state === EnrollmentState.PURCHASED;

export const checkIsTrialUser = (state: EnrollmentState, isFreeCourse: boolean): 0 | 1 =>
  isPaying(state, isFreeCourse) ? 0 : 1;

type Signed = Pick<CourseDetails, "liveContentSignedUrl" | "paidContentSignedUrl" | "trialContentSignedUrl">;

/** The query of the signed URL for this learner's files. */
export function setQueryParams(course: Signed, state: EnrollmentState, isFreeCourse: boolean): string | null {
  const own = isPaying(state, isFreeCourse) ? course.paidContentSignedUrl : course.trialContentSignedUrl;
  const [, ...query] = (course.liveContentSignedUrl || own || "").split("?");
  return query.length ? query.join("?") : null;
}
