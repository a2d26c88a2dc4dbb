/*
 * Completes events with the data that they lack until they are sent. The user, school, device and
 * session are read once per call and merged into a copy of each event, so a batch shares these
 * values while ids are set per event. The input events stay unchanged.
 */
import { getDevicePropertiesBasedOnPlatform, getUniqueId } from "@/auth";
import { constructCurrentSessionData } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import { VISITOR_EMAIL } from "@/core/constants";
import { persist } from "@/core/storage";
import type { Before } from "../building/state";
import { UNAVAILABLE } from "../events/names";
import { type AnalyticsEvent, numberOf, type UserProperties } from "../events/record";
import { doerOf, LEARNER, VISITOR } from "./leavers";

const EVENT_VERSION = 5;
/** Storage key of the details that a visitor has entered at the checkout. */
const BUYER = "FASTCHECKOUT_USER_DATA";

function schoolProperties() {
  const { SCHOOL_ID, is_resource_school } = getCustomerConfig() as unknown as Record<string, unknown>;
  return {
    n_id: numberOf(SCHOOL_ID),
    n_school_type: is_resource_school ? 1 : 2,
    n_main_school_id: numberOf(SCHOOL_ID),
  };
}

/**
 * Name, email and mobile number each fall back separately from the learner to the checkout details
 * and then to a placeholder. The type depends on the learner's id alone: a visitor who has entered
 * a name at the checkout is still sent as type 1, with the visitor id, or 0 if there is none.
 */
function userProperties({ authenticationData: learner, sessionBundle }: Before): UserProperties {
  const buyer = persist.getValueSync<Record<string, string>>(BUYER, 0, 0) ?? {};
  return {
    s_name: learner?.studentName || buyer.name || UNAVAILABLE,
    n_id: numberOf(learner?.studentId || sessionBundle?.currentVisitorId),
    n_user_type: learner?.studentId ? LEARNER : VISITOR,
    e_email: learner?.userEmail || buyer.email || VISITOR_EMAIL,
    s_mobile_num: learner?.userMobileNum || buyer.mobile || UNAVAILABLE,
  };
}

/** Adds the learner, the device, the school and the session to events before they are sent. */
export async function prepareEvents(
  events: readonly AnalyticsEvent[],
  state: Before,
): Promise<AnalyticsEvent[]> {
  const { sessionDetails = null, currentSessionId = null } = state.sessionBundle ?? {};
  const user = userProperties(state);
  const general = {
    n_event_version: EVENT_VERSION,
    o_school_properties: schoolProperties(),
    o_device_properties: await getDevicePropertiesBasedOnPlatform(sessionDetails?.remoteIp),
    ...constructCurrentSessionData(sessionDetails, currentSessionId),
  };
  const segment = numberOf(state.authenticationData?.segmentId);
  const path = state.segmentData?.currentSegment;
  return events.map((event) => {
    const product = event.o_product_properties;
    // Later entries win, so the general data replaces fields of the same name, and an event that
    // already has an id gets a new one. An event marked with learner 5 keeps that id if the
    // current user is 9, but with placeholder details. A product segment of 0 counts as unset:
    // with learner segment 12, 0 becomes 12 and 5 stays.
    return {
      ...event,
      ...general,
      o_user_properties: doerOf(event, user),
      s_event_id: getUniqueId(),
      ...(product && {
        o_product_properties: {
          ...product,
          n_segment_id: product.n_segment_id || segment,
          s_segment_path: product.s_segment_path || (path ? String(path) : UNAVAILABLE),
        },
      }),
    };
  });
}
