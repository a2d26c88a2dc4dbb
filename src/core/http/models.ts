import type { ApiErrorRecord } from "@/core/config";
import type { AppStore } from "@/core/store";
import type { ResponseType } from "./client";
import type { Headers } from "./headers";
import type { QueryParams } from "./query";

// biome-ignore lint/suspicious/noExplicitAny: each feature knows the type of its responses
export type AnyReply = any;

/** What a request resolves to. By `lastFetchId`, callers recognise the response to their latest request. */
export interface ApiResult<Reply = AnyReply> {
  response: Reply;
  lastFetchId?: unknown;
  /** The app has changed data on the server after this request was sent, so the response may contain the old data. */
  isOutdated?: boolean;
  /** Time at which a cached response was fetched. Missing for a response that has just arrived. */
  receivedAt?: number;
  /** If the response comes from the cache, this promise resolves to the new response that is being fetched. */
  renewed?: Promise<ApiResult>;
  /** Whether this is a stale response from the cache, which is used because the server couldn't be reached. */
  isStandIn?: boolean;
}

/** What a request rejects with. */
export interface ApiError {
  error: ApiErrorRecord;
  lastFetchId?: unknown;
  /**
   * Exists only if the request was refused because an equal request was pending. Settles when the equal request has
   * ended.
   */
  twinEnded?: Promise<void>;
}

export interface HttpRequestOptions {
  url: string;
  method: string;
  params?: QueryParams;
  body?: unknown;
  responseType?: ResponseType;
  authToken?: string | null;
  headers?: Headers;
  timeout?: number;
  store?: AppStore;
  lastFetchId?: unknown;
  skipDuplicateCheck?: boolean;
  isWebView?: boolean;
}

/** A request as it is sent. `token` is only set if the host may receive it. */
export interface ShapedCall extends HttpRequestOptions {
  params: QueryParams;
  token?: string;
}
