import type { ServerResponse } from "node:http";
import type { Reply } from "./reply";
import { page, refuse } from "./reply";

export const faultKinds = {
  status: "answers with an error status (`status`, 500 when absent, and `message`)",
  silent: "never answers",
  slow: "answers as usual after `delay` milliseconds (3000 when absent)",
  html: "answers 200 with a web page, as a Wi-Fi login does",
  half: "breaks off in the middle of the answer",
  closed: "closes the connection without an answer",
  empty: "answers 200 with an empty body",
  nulls: "puts a null into each list of the answer",
} as const;

export type FaultKind = keyof typeof faultKinds;

export interface Fault {
  kind: FaultKind;
  /** Part of the URL after the host, such as "/learner/v4/login". Without it, the fault applies to every request. */
  path?: string;
  method?: string;
  status?: number;
  message?: string;
  delay?: number;
  /** How many requests the fault affects. Without it, the fault stays until it is cleared. */
  times?: number;
}

/** Finds the fault that applies to this request, and decreases its counter. */
export function strike(faults: Fault[], method: string, pathname: string): Fault | undefined {
  const fault = faults.find(
    (one) =>
      (one.times === undefined || one.times > 0) &&
      (!one.path || pathname.includes(one.path)) &&
      (!one.method || one.method.toUpperCase() === method),
  );
  if (fault?.times !== undefined) fault.times -= 1;
  return fault;
}

const loginPage =
  "<!doctype html><title>Guest Wi-Fi</title><h1>Welcome to the guest Wi-Fi</h1><p>Accept the terms to go on.</p>";

/**
 * Returns the response that replaces the real one, or undefined if the fault only changes how the real response is
 * sent.
 */
export function faultyReply(fault: Fault): Reply | undefined {
  if (fault.kind === "status") {
    return refuse(
      fault.status ?? 500,
      fault.message ?? "The school's server has a problem. Please try again.",
    );
  }
  if (fault.kind === "html") return page(loginPage);
  if (fault.kind === "empty") return { status: 200, type: "application/json", body: "" };
  return undefined;
}

const withNulls = (value: unknown): unknown => {
  if (Array.isArray(value)) return [null, ...value.map(withNulls)];
  if (typeof value !== "object" || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([name, member]) => [name, withNulls(member)]));
};

export const putNulls = (reply: Reply): Reply =>
  reply.type.startsWith("application/json") && typeof reply.body === "string" && reply.body
    ? { ...reply, body: JSON.stringify(withNulls(JSON.parse(reply.body))) }
    : reply;

/** Sends only the first `length` bytes of the response body, and closes the connection after `delay` milliseconds. */
export function sendStart(response: ServerResponse, body: Buffer, length: number, delay: number) {
  response.write(body.subarray(0, length), () => setTimeout(() => response.destroy(), delay));
}
