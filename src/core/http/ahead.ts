import { getCustomerConfig } from "@/core/config-state";
import { type HttpReply, type HttpRequest, sendRequest } from "./client";
import { withQuery } from "./query";
import { shape } from "./shape";

const TIMEOUT = 20_000;
const asked = new Map<string, Promise<HttpReply | undefined>>();

const addressOf = ({ url, params }: HttpRequest) => withQuery(url, params);

/**
 * Sends a GET request before the Redux store exists. The first equal request without a token that the app
 * sends later gets this response.
 */
export function askAhead(url: string): void {
  const call = shape({ method: "get", url, params: { school_id: getCustomerConfig().SCHOOL_ID } });
  // If this request fails, the request is sent again when the app needs the response.
  const answer = sendRequest({ ...call, timeout: TIMEOUT }).catch(() => undefined);
  asked.set(addressOf(call), answer);
}

/** Returns the response that `askAhead` has requested, but only once and only for requests without a token. */
export function takeAhead({ token, ...request }: HttpRequest & { token?: string }) {
  const address = addressOf(request);
  const answer = asked.get(address);
  asked.delete(address);
  return token ? undefined : answer;
}
