/*
 * Exchanges data with signed URLs by calling `sendRequest` directly, past `httpApi` and its
 * school, location and token. Both directions go through `exchange`, which adds the time limit,
 * and the bundle offers them to action creators as `s3service`.
 */
import type { Bundle } from "@/core/store";
import { HttpFailure, type HttpRequest, sendRequest } from "./client";
import { noConnection } from "./failures";
import type { Headers } from "./headers";
import { absoluteUrl } from "./hosts";

declare global {
  interface StoreServices {
    s3service: S3Service;
  }
}

const TIMEOUT = 20_000;

async function exchange(request: HttpRequest): Promise<unknown> {
  const watchdog = new AbortController();
  const timer = setTimeout(() => watchdog.abort("Cancelled on timeout by executeHttpRequest"), TIMEOUT);
  try {
    const url = absoluteUrl(request.url);
    return (await sendRequest({ ...request, url, signal: watchdog.signal })).data;
  } catch (failure) {
    // In `exchange`, only the timer aborts the signal, so a cancelled request is reported like a
    // missing connection. Other failures pass unchanged, and callers can still read the status of
    // the reply.
    if (failure instanceof HttpFailure && failure.kind === "cancelled") throw noConnection();
    throw failure;
  } finally {
    // Runs after success and failure alike, so no timer outlives its request.
    clearTimeout(timer);
  }
}

/** Uploads to and downloads from signed URLs. These requests need no token and aren't cached. */
export const s3service = {
  upload: (url: string, data: unknown, headers: Headers = {}): Promise<unknown> =>
    exchange({ method: "put", url, body: data, headers }),
  download: (url: string): Promise<unknown> => exchange({ method: "get", url }),
};
export type S3Service = typeof s3service;

export const s3Bundle: Bundle = {
  name: "s3Bundle",
  getExtraArgs: () => ({ s3service }),
};
