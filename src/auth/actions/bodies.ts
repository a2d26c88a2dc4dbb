import { getCustomerConfig } from "@/core/config";
import { OS } from "@/core/constants";
import { type HttpApi, requestWith } from "@/core/http";
import { getUniqueDeviceId } from "../device/identity";

/** What a caller does not have it passes as null or as an empty text. */
export type Given<Value> = Value | "" | null | undefined;
export type Id = number | string;

/** What a sign-in or sign-up can bring along: an invite, the learner's segment, a course to be enrolled in. */
export interface Extras {
  rtoken?: Given<string>;
  isCustomDomain?: Given<boolean>;
  segmentId?: Given<Id>;
  segmentPath?: Given<string>;
  courseId?: Given<Id>;
  pricingId?: Given<Id>;
}

export function extraFields({ rtoken, isCustomDomain, segmentId, segmentPath, courseId, pricingId }: Extras) {
  if (segmentId) console.log(`TAVO Signin with${segmentId}  and ${segmentPath}`);
  return {
    ...(rtoken && { rtoken, ...(isCustomDomain && { custom_domain: true }) }),
    ...(segmentId && { segment_id: segmentId, segment_path: String(segmentPath ?? "") }),
    ...(courseId && pricingId && { course: { id: Number(courseId), product_pricing_id: Number(pricingId) } }),
  };
}

export const schoolAndDevice = () => ({ school_id: getCustomerConfig().SCHOOL_ID, device_type: OS });

export const identity = async () => ({ ...schoolAndDevice(), device_id: await getUniqueDeviceId() });

/**
 * Sends what a learner proves themselves with. It goes out without the token of whoever is signed in: a refusal then
 * says nothing about their session.
 */
export const postAsVisitor = <Reply>(httpApi: HttpApi, url: string, body: object, timeout?: number) =>
  requestWith<Reply>(httpApi, { url, body, auth: false, timeout });
