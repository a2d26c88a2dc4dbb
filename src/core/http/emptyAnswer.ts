import { crashReporter, redact, withoutQuery } from "@/core/log";
import type { HttpReply } from "./client";
import { isApiHost } from "./hosts";
import type { ShapedCall } from "./models";

/** Reads whose answer is worthless without a certain member. */
const NEEDED = [
  ["learner/v7/orders", "course"],
  ["/learner/v8/comparison_stat", "section_topper"],
] as const;

/** Whether a read brought nothing to show; a page of some Wi-Fi login in place of the API's answer counts too. */
function isEmptyAnswer({ method, url }: ShapedCall, { data, isUnreadable }: HttpReply): boolean {
  if (method !== "get") return false;
  if (isApiHost(url) && (!data || isUnreadable)) return true;
  const body = data as Record<string, unknown> | null | undefined;
  return NEEDED.some(([path, member]) => url.includes(path) && !body?.[member]);
}

/** Throws, and tells the crash reporter, when a read succeeded with nothing in it. */
export function assertAnswer(call: ShapedCall, reply: HttpReply): void {
  if (!isEmptyAnswer(call, reply)) return;
  const { url, params } = call;
  const { status, data } = reply;
  const lines = [
    "Got Null Response in",
    `url::${withoutQuery(url)}`,
    `params:: ${JSON.stringify(redact(params))}`,
    `response:: ${JSON.stringify(redact({ status, data }))}`,
  ];
  crashReporter.notify(new Error(lines.join("\n")));
  throw new Error("The reply is empty");
}
