import { isRecord } from "@/core/utils";
import { isCutOff } from "@/platform/replies";
import { type Headers, layerHeaders } from "./headers";
import { isOwnHost } from "./hosts";
import { type QueryParams, withQuery } from "./query";
import { readJson } from "./readJson";

export type ResponseType = "json" | "text" | "arraybuffer";

export interface HttpRequest {
  method: string;
  url: string;
  params?: QueryParams;
  body?: unknown;
  responseType?: ResponseType;
  headers?: Headers;
  /** Milliseconds within which the complete response must arrive. */
  timeout?: number;
  /** Cancels the request, which then fails as "cancelled". */
  signal?: AbortSignal;
}

export interface HttpReply {
  status: number;
  data: unknown;
  /** JSON was requested, but the response is not valid JSON. `data` then contains the text of the response. */
  isUnreadable?: boolean;
  /** Time of the response by the host's clock, accurate to the second. */
  writtenAt?: number;
}

/**
 * The error of a failed request. Any other exception means that the code for building requests or reading responses has
 * a bug.
 */
export class HttpFailure extends Error {
  constructor(
    readonly kind: "cancelled" | "errorReply" | "noReply",
    message: string,
    readonly reply?: HttpReply,
  ) {
    super(message);
    this.name = "HttpFailure";
  }
}

export function sendRequest(request: HttpRequest): Promise<HttpReply> {
  const { timeout, signal } = request;
  const abort = new AbortController();
  return new Promise((resolve, reject) => {
    const giveUp = (failure: HttpFailure) => {
      reject(failure);
      abort.abort();
    };
    const onCancel = () => giveUp(new HttpFailure("cancelled", String(signal?.reason ?? "cancelled")));
    const onTimeout = () => giveUp(new HttpFailure("noReply", `timeout of ${timeout}ms exceeded`));
    const timer = timeout ? setTimeout(onTimeout, timeout) : undefined;
    signal?.addEventListener("abort", onCancel);
    exchange(request, abort.signal)
      .then(resolve, reject)
      .finally(() => {
        clearTimeout(timer);
        signal?.removeEventListener("abort", onCancel);
      });
  });
}

async function exchange(request: HttpRequest, signal: AbortSignal): Promise<HttpReply> {
  const { url, params, method } = request;
  const init = { method: method.toUpperCase(), signal, ...encodeBody(request) };
  const response = await fetch(withQuery(url, params), init).catch(noReply);
  const writtenAt = Date.parse(response.headers?.get("date") ?? "") || undefined;
  const reply = { status: response.status, writtenAt, ...(await readBody(response, request)) };
  if (!response.ok)
    throw new HttpFailure("errorReply", `Request failed with status code ${reply.status}`, reply);
  return reply;
}

function noReply(cause: unknown): never {
  throw new HttpFailure("noReply", cause instanceof Error ? cause.message : String(cause));
}

function encodeBody({ body, headers, responseType = "json" }: HttpRequest) {
  const accept = responseType === "json" ? { Accept: "application/json, text/plain, */*" } : undefined;
  if (!isRecord(body) && !Array.isArray(body))
    return { headers: layerHeaders(accept, headers), body: body as BodyInit | undefined };
  return {
    headers: layerHeaders(accept, { "Content-Type": "application/json" }, headers),
    body: JSON.stringify(body),
  };
}

type Body = Omit<HttpReply, "status" | "writtenAt">;

async function readBody(response: Response, request: HttpRequest): Promise<Body> {
  const { url, method, responseType = "json" } = request;
  if (responseType === "arraybuffer") return { data: await response.arrayBuffer().catch(noReply) };
  const text = await response.text().catch(noReply);
  const body = responseType === "json" && text ? readAnswer(text) : { data: text };
  // A response to a HEAD request announces the length of a body but has no body, so it would look incomplete.
  const isChecked = response.ok && method.toLowerCase() !== "head" && isOwnHost(url);
  if (isChecked && isCutOff(text, response.headers, body.isUnreadable)) noReply("The answer broke off");
  return body;
}

function readAnswer(text: string): Body {
  try {
    return { data: readJson(text) };
  } catch {
    return { data: text, isUnreadable: true };
  }
}
