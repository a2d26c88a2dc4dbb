/*
 * Puts the learner's id in the path and the other details of a signing in the query.
 */
import { customerConfig } from "./webConfig";

interface Signing {
  userId: string | number;
  userCourseId?: string | number;
  schoolPageId?: string | number;
  consentId?: string | number;
  courseName?: string;
  courseSeoTitle?: string;
  courseType?: string | number;
  redirectSource?: string;
}

const details = [
  "userCourseId",
  "schoolPageId",
  "consentId",
  "courseName",
  "courseSeoTitle",
  "courseType",
] as const;

/** The URL to which the e-signature service redirects the learner. */
export function constructEsignRedirectUrl(signing: Signing): string {
  // Details that are missing, empty or 0 are left out. With `userCourseId` 5 and `redirectSource`
  // "app", the query is "userCourseId=5&redirectSource=app".
  const given = details.filter((name) => signing[name]).map((name) => `${name}=${signing[name]}&`);
  const source = signing.redirectSource ? `redirectSource=${signing.redirectSource}` : "";
  return `${customerConfig.WEB_URL ?? ""}/learn/esign/${signing.userId}?${given.join("")}${source}`;
}
