import { isRecord, noteTimeAtSchool, toDate } from "@/core/utils";
import type { HttpReply } from "./client";
import { isApiHost, isEventHost } from "./hosts";
import type { ShapedCall } from "./models";

/** Both ways of telling the time may leave out what is less than a second. */
const SECOND = 1000;

/**
 * Whether the time of an answer is that of this call. Answers without a token may come from a cache and bear the time
 * at which they were cached.
 */
const isForThisCall = ({ method, token }: ShapedCall) => method !== "get" || Boolean(token);

/** Whether an answer that was written for its call has set the clock since the app started. */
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
 * Sets the school's clock by an answer of the platform, which was written some time after the call was sent. What takes
 * events answers whenever somebody comes back to the app, who may have set the phone's clock meanwhile.
 */
export function learnTime(call: ShapedCall, reply: HttpReply, sentAt: number): void {
  const isPlatform = isApiHost(call.url) || isEventHost(call.url);
  const time = isPlatform && timeIn(call, reply);
  if (time) noteTimeAtSchool(time, time + SECOND + Date.now() - sentAt);
}
