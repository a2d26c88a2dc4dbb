import { crashReporter, redact, withoutQuery } from "@/core/log";
import type { HttpReply } from "./client";
import { isApiHost, isOwnHost, isPlayTimeHost } from "./hosts";
import type { ShapedCall } from "./models";

/**
 * Fields without which the response to a GET request can't be used. Each pair consists of a part of the request's URL
 * and the field's name.
 */
const NEEDED = [
  ["learner/v7/orders", "course"],
  ["/learner/v8/comparison_stat", "section_topper"],
] as const;

/**
 * Whether the response is a web page. Some Wi-Fi networks respond with their login page, and the request then hasn't
 * reached the server.
 */
const isWebPage = ({ data, isUnreadable }: HttpReply) => Boolean(isUnreadable) && /^\s*</.test(String(data));

/**
 * For a GET request, returns whether the response contains no usable data. For all other methods, returns
 * whether the response is a web page, such as the login page of a Wi-Fi network.
 */
function isEmptyAnswer({ method, url }: ShapedCall, reply: HttpReply): boolean {
  const { data, isUnreadable } = reply;
  if (method !== "get") return (isOwnHost(url) || isPlayTimeHost(url)) && isWebPage(reply);
  if (isApiHost(url) && (!data || isUnreadable)) return true;
  const body = data as Record<string, unknown> | null | undefined;
  return NEEDED.some(([path, member]) => url.includes(path) && !body?.[member]);
}

/** Throws and reports an error if a request succeeded but the response lacks what the app needs. */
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
