import { isRecord, noteTimeAtSchool, toDate } from "@/core/utils";
import type { HttpReply } from "./client";
import { isApiHost, isEventHost } from "./hosts";
import type { ShapedCall } from "./models";

/**
 * Possible error in milliseconds of the server's times, because the `Date` header and `current_time` may be rounded
 * down to full seconds.
 */
const SECOND = 1000;

/**
 * Whether the time in a response is current. The response to a GET request without a token may come from a cache, and
 * then contains the time at which it was cached.
 */
const isForThisCall = ({ method, token }: ShapedCall) => method !== "get" || Boolean(token);

/**
 * True once a response that can't come from a cache has told the time. Times in other responses are then
 * ignored.
 */
let isKnown = false;

function timeIn(call: ShapedCall, { data, writtenAt }: HttpReply): number | undefined {
  const isSure = isForThisCall(call);
  if (!isSure && isKnown) return undefined;
  const told = isRecord(data) && data.current_time;
  const time = (isSure && writtenAt) || (told ? toDate(told as string).getTime() : undefined);
  isKnown ||= isSure && Boolean(time);
  return time;
}

/**
 * Corrects the app's estimate of the school's time by the time in a response, which the server wrote between
 * `sentAt` and now. Responses of the event service are used, too, because the app sends events whenever it
 * returns to the foreground, and the learner may have changed the phone's clock in the meantime.
 */
export function learnTime(call: ShapedCall, reply: HttpReply, sentAt: number): void {
  const isPlatform = isApiHost(call.url) || isEventHost(call.url);
  const time = isPlatform && timeIn(call, reply);
  if (time) noteTimeAtSchool(time, time + SECOND + Date.now() - sentAt);
}
