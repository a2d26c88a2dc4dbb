import { getCustomerConfig } from "@/core/config";
import { OS } from "@/core/constants";
import { type HttpApi, requestWith } from "@/core/http";
import { getUniqueDeviceId } from "../device/identity";

/** Callers pass null or an empty text for a missing value. */
export type Given<Value> = Value | "" | null | undefined;
export type Id = number | string;

/** Optional data of a sign-in or sign-up: an invite, a segment (such as an exam), or a course to enrol in. */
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

/** Sends credentials without the current learner's token, so that a rejection doesn't end their session. */
export const postAsVisitor = <Reply>(httpApi: HttpApi, url: string, body: object, timeout?: number) =>
  requestWith<Reply>(httpApi, { url, body, auth: false, timeout });
