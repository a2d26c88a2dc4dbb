import type { ApiErrorRecord } from "@/core/config";
import type { AppStore } from "@/core/store";
import type { ResponseType } from "./client";
import type { Headers } from "./headers";
import type { QueryParams } from "./query";

// biome-ignore lint/suspicious/noExplicitAny: each feature knows and reads the replies it asks for
export type AnyReply = any;

/** What a request fulfils with; `lastFetchId` is the caller's own tag. */
export interface ApiResult<Reply = AnyReply> {
  response: Reply;
  lastFetchId?: unknown;
  /** Something was written since it was asked for, so it may tell how things were before. */
  isOutdated?: boolean;
  /** When a stored answer came; missing for one that has just come. */
  receivedAt?: number;
  /** The newer answer that is on its way where a stored one was given at once. */
  renewed?: Promise<ApiResult>;
  /** It is a stored answer that is out of date, as the platform could not be asked. */
  isStandIn?: boolean;
}

/** What a request rejects with. */
export interface ApiError {
  error: ApiErrorRecord;
  lastFetchId?: unknown;
  /** Settles when the equal request has ended that was under way, and for whose sake this one was refused. */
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

/** A call as it is sent: `token` is there only when the host may have it. */
export interface ShapedCall extends HttpRequestOptions {
  params: QueryParams;
  token?: string;
}
