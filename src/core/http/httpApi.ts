/*
 * Offers HTTP methods as functions with positional arguments and hands each call to `executeCall`
 * as one options object. The functions only sort their arguments; `request` then reads the
 * session, adds the school and the location to the query, and decides whether the token is sent.
 * `get` and `post` also take a `lastFetchId`, so later arguments have other positions than in
 * `head` or `put`.
 */
import { getCustomerConfig } from "@/core/config-state";
import type { AppStore } from "@/core/store";
import type { ResponseType } from "./client";
import { executeCall } from "./executor";
import type { Headers } from "./headers";
import type { AnyReply, ApiResult, HttpRequestOptions } from "./models";
import type { QueryParams } from "./query";
import { readSession } from "./session";

type Params = QueryParams | null;
type Write = <Reply = AnyReply>(
  url: string,
  body?: unknown,
  params?: Params,
  responseType?: ResponseType,
  headers?: Headers,
  auth?: boolean,
  timeout?: number,
) => Promise<ApiResult<Reply>>;

/**
 * Sends the requests of all features. Each request contains the school's id, the viewer's location and the learner's
 * token.
 */
export interface HttpApi {
  get<Reply = AnyReply>(
    url: string,
    params?: Params,
    lastFetchId?: unknown,
    responseType?: ResponseType,
    headers?: Headers,
    auth?: boolean,
    timeout?: number,
  ): Promise<ApiResult<Reply>>;
  head(
    url: string,
    params?: Params,
    responseType?: ResponseType,
    headers?: Headers,
    auth?: boolean,
    timeout?: number,
  ): Promise<ApiResult>;
  post<Reply = AnyReply>(
    url: string,
    body?: unknown,
    params?: Params,
    lastFetchId?: unknown,
    responseType?: ResponseType,
    headers?: Headers,
    auth?: boolean,
    timeout?: number,
  ): Promise<ApiResult<Reply>>;
  put: Write;
  delete: Write;
  patch: Write;
}

/**
 * The omitted members are filled in by `request`, so the methods below can't set them.
 */
type Call = Omit<HttpRequestOptions, "params" | "authToken" | "store" | "isWebView"> & { params?: Params };

/** Token, school and location are read at each call, so that a sign-in takes effect with the next request. */
export function createHttpApi(store: AppStore): HttpApi {
  // A missing `auth` counts as true, because the default also applies when a method passes on
  // undefined.
  const request = ({ params, ...call }: Call, auth = true) => {
    const { authToken, isWebView, viewerLocation } = readSession(store);
    // The spread makes a new object, so the caller's `params` stay unchanged, and null adds
    // nothing. `school_id` replaces a value from the caller, whereas the caller's `vl` wins: `vl:
    // 0` is kept, and only null or undefined gives way to the session's location.
    return executeCall({
      ...call,
      params: { ...params, school_id: getCustomerConfig().SCHOOL_ID, vl: params?.vl ?? viewerLocation },
      authToken: auth ? authToken : undefined,
      isWebView: call.method === "get" && isWebView,
      store,
    });
  };
  const write =
    (method: string): Write =>
    (url, body, params, responseType, headers, auth, timeout) =>
      request({ method, url, body, params, responseType, headers, timeout }, auth);

  return {
    get: (url, params, lastFetchId, responseType, headers, auth, timeout) =>
      request({ method: "get", url, params, lastFetchId, responseType, headers, timeout }, auth),
    head: (url, params, responseType, headers, auth, timeout) =>
      request({ method: "head", url, params, responseType, headers, timeout }, auth),
    post: (url, body, params, lastFetchId, responseType, headers, auth, timeout) =>
      request({ method: "post", url, body, params, lastFetchId, responseType, headers, timeout }, auth),
    put: write("put"),
    delete: write("delete"),
    patch: write("patch"),
  };
}
