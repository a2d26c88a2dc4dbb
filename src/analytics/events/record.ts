/*
 * Describes analytics events and builds them from a name, properties and optional product data.
 * The event function stamps the local time at the moment of the call and turns loosely typed
 * product values into numbers. It sets neither s_event_id nor o_user_properties: prepareEvents
 * fills in both before sending, and leave marks the user earlier if a learner signs out.
 */
import { getEventTimeStamp } from "@/core/utils";
import { accessTypes, type EventName, productTypes } from "./names";

export interface ProductProperties {
  n_segment_id: number;
  n_category_id: number;
  n_bundle_id: number;
  n_product_id: number;
  n_sub_product_id: number;
  n_quiz_id: number;
  n_question_id: number;
  n_product_type: number;
  n_access_type: number;
  s_segment_path?: string;
}

export interface UserProperties {
  s_name: string;
  n_id: number;
  n_user_type: number;
  e_email: string;
  s_mobile_num: string;
}

/** An analytics event. The learner, the device and the session are added when it is sent. */
export interface AnalyticsEvent {
  s_event_name: EventName;
  dt_event_local_time: string;
  o_product_properties?: ProductProperties;
  o_event_properties: Record<string, unknown>;
  s_event_id?: string;
  o_user_properties?: UserProperties;
}

export interface ProductInfo {
  segmentID?: unknown;
  categoryId?: unknown;
  bundleId?: unknown;
  productId?: unknown;
  subProductId?: unknown;
  quizId?: unknown;
  questionId?: unknown;
  productType?: unknown;
  accessType?: unknown;
}

/**
 * Missing or unparsable values become 0, so "12" gives 12 and "abc" gives 0. Zero thus means "no
 * value", which the fallbacks with || rely on.
 */
export const numberOf = (value: unknown): number => Number(value) || 0;

export function constructProductInfoForAnalytics(info: ProductInfo): ProductProperties {
  const quiz = numberOf(info.quizId);
  const question = numberOf(info.questionId);
  // Used only if productType gives 0. With quizId "8" and no productType the type is 2; with
  // neither quiz nor question it is 100.
  const usual = quiz || question ? productTypes.MOCK_TEST : productTypes.OTHERS;
  return {
    n_segment_id: numberOf(info.segmentID),
    n_category_id: numberOf(info.categoryId),
    n_bundle_id: numberOf(info.bundleId),
    n_product_id: numberOf(info.productId),
    n_sub_product_id: numberOf(info.subProductId),
    n_quiz_id: quiz,
    n_question_id: question,
    n_product_type: numberOf(info.productType) || usual,
    n_access_type: numberOf(info.accessType) || accessTypes.VISITED,
  };
}

export const localTime = (time?: number | string | null): string => getEventTimeStamp(time).completeString;

/**
 * Without product data the o_product_properties key is left out, and prepareEvents then adds no
 * segment to the event.
 */
export const event = (
  name: EventName,
  properties: Record<string, unknown>,
  product?: ProductInfo,
): AnalyticsEvent => ({
  s_event_name: name,
  dt_event_local_time: localTime(),
  ...(product && { o_product_properties: constructProductInfoForAnalytics(product) }),
  o_event_properties: properties,
});
