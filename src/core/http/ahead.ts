import { getCustomerConfig } from "@/core/config-state";
import { type HttpReply, type HttpRequest, sendRequest } from "./client";
import { withQuery } from "./query";
import { shape } from "./shape";

const TIMEOUT = 20_000;
const asked = new Map<string, Promise<HttpReply | undefined>>();

const addressOf = ({ url, params }: HttpRequest) => withQuery(url, params);

/** Asks what a visitor's store will ask as soon as it is there. */
export function askAhead(url: string): void {
  const call = shape({ method: "get", url, params: { school_id: getCustomerConfig().SCHOOL_ID } });
  // Without an answer the store itself will ask.
  const answer = sendRequest({ ...call, timeout: TIMEOUT }).catch(() => undefined);
  asked.set(addressOf(call), answer);
}

/** The answer that was asked for ahead, once. */
export function takeAhead({ token, ...request }: HttpRequest & { token?: string }) {
  const address = addressOf(request);
  const answer = asked.get(address);
  asked.delete(address);
  return token ? undefined : answer;
}
