import { getCustomerConfig } from "@/core/config";
import { OS, TAVOPushMessageActionType, urls, type ValueOf } from "@/core/constants";
import { sendRequest } from "@/core/http";
import { describeError } from "@/core/log";
import { device } from "@/platform/device";
import type { NotificationEvent } from "@/platform/local-notifications";
import type { PushMessage } from "@/platform/push";
import { constructPushReport } from "./pushReport";

const TIMEOUT = 20_000;

/**
 * Tells the event service what happened to a message. A message can arrive while the app is closed, so this function
 * uses the access token in the message, not the one in the store. Errors are only logged.
 */
export async function sendPushMessageEvents(
  actionType: ValueOf<typeof TAVOPushMessageActionType>,
  { data }: PushMessage,
): Promise<void> {
  if (!data) return;
  try {
    await sendRequest({
      method: "post",
      url: `${urls.TAVO_EVENTS}/events`,
      params: { school_id: getCustomerConfig().SCHOOL_ID, vl: 1, device_type: OS },
      body: [constructPushReport(actionType, data, device.createUuid(), Date.now())],
      headers: data.access_token ? { Authorization: `Bearer ${data.access_token}` } : undefined,
      timeout: TIMEOUT,
    });
    console.log("Push message reported");
  } catch (error) {
    console.log("Push message not reported", describeError(error));
  }
}

const actionTypes = {
  delivered: TAVOPushMessageActionType.DELIVERED,
  press: TAVOPushMessageActionType.CLICKED,
} as const;

/** Reports what happened to a message, without waiting for the response. */
export async function dispatchPushEvents(
  kind: NotificationEvent["kind"],
  message: PushMessage,
): Promise<true> {
  void sendPushMessageEvents(actionTypes[kind], message);
  return true;
}

/**
 * Called when a message arrives while the app is in the background. The system has already shown the message,
 * and may stop the app as soon as the returned promise resolves.
 */
export const bgMessageReceiverEvent = async (message: PushMessage): Promise<true> => {
  await sendPushMessageEvents(actionTypes.delivered, message);
  return true;
};
