/*
 * Turns the text fields of a push message into one event for the event service. User and school
 * properties arrive as JSON text and become objects, and ids become numbers. The event id and the
 * time come from the caller, so the same input gives the same report.
 */
import { TAVOPushMessageChannelType, VISITOR_EMAIL } from "@/core/constants";
import { getEventTimeStamp, safeJsonParse } from "@/core/utils";
import type { PushMessage } from "@/platform/push";

const EVENT_VERSION = 5;

/** Parses the properties that a push message contains as JSON text. */
function readProperties(text?: string): Record<string, unknown> {
  const value = text ? safeJsonParse<Record<string, unknown>>(text) : null;
  // JSON text can also contain a list or a single value. Spreading `[1]` would create a property
  // named "0", so these become {} too.
  return typeof value === "object" && value !== null && !Array.isArray(value) ? value : {};
}

/**
 * Zero counts as missing: a `src_type` of "0", "abc" or undefined gives 1, but "7" gives 7.
 */
const numberOr = (fallback: number, text?: string) => Number(text) || fallback;

/** The report that tells the event service what happened to a push message. */
export function constructPushReport(
  actionType: number,
  data: NonNullable<PushMessage["data"]>,
  eventId: string,
  now: number,
) {
  const time = getEventTimeStamp(now).completeString;
  const userProperties = readProperties(data.user_props);
  return {
    s_event_name: "message_reports_v3",
    dt_event_local_time: time,
    n_event_version: EVENT_VERSION,
    s_event_id: eventId,
    o_event_properties: {
      n_channel_type: TAVOPushMessageChannelType.PUSH_MESSAGE,
      n_action_type: actionType,
      n_src_type: numberOr(1, data.src_type),
      n_src_id: Number(data.src_id),
      n_message_id: numberOr(0, data.message_id) || numberOr(0, data.tavo_msg_id),
      s_kvo_msg_uuid: data.msg_uuid,
      s_message_title: data.title,
      dt_action_datetime: time,
    },
    o_user_properties: { ...userProperties, e_email: userProperties.e_email || VISITOR_EMAIL },
    o_school_properties: readProperties(data.school_props),
  };
}
