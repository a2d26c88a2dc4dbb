/*
 * Lets callers pass null for options they don't need and returns the promise of `executeCall`
 * unchanged, so duplicate detection, caching and rejections with an `ApiError` all happen there.
 */
import type { AppStore } from "@/core/store";
import type { ResponseType } from "./client";
import { executeCall } from "./executor";
import type { Headers } from "./headers";
import type { AnyReply, ApiResult } from "./models";
import type { QueryParams } from "./query";

/** `executeCall` with positional arguments. */
export function executeHttpRequest<Reply = AnyReply>(
  url: string,
  method: string,
  params?: QueryParams | null,
  body?: unknown,
  responseType?: ResponseType | null,
  authToken?: string | null,
  headers?: Headers | null,
  timeout?: number | null,
  store?: AppStore | null,
  lastFetchId?: unknown,
  skipDuplicateCheck = false,
  isWebView = false,
): Promise<ApiResult<Reply>> {
  // Null becomes undefined because defaults in destructuring, such as `responseType = "json"` in
  // the client, only replace undefined. A timeout of 0 passes `??` unchanged, but `||` in
  // `sendNow` turns it into 20,000 ms.
  return executeCall({
    url,
    // `executeCall` only recognises lowercase method names. It would send "GET" with a body.
    method: method.toLowerCase(),
    params: params ?? undefined,
    body: body ?? undefined,
    responseType: responseType ?? undefined,
    authToken,
    headers: headers ?? undefined,
    timeout: timeout ?? undefined,
    store: store ?? undefined,
    lastFetchId,
    skipDuplicateCheck,
    isWebView,
  });
}
