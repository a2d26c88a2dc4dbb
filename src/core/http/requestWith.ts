import type { ResponseType } from "./client";
import type { Headers } from "./headers";
import type { HttpApi } from "./httpApi";
import type { ApiResult } from "./models";
import type { QueryParams } from "./query";

interface NamedRequest {
  url: string;
  /** If there is a body, the request is a POST. */
  body?: object;
  params?: QueryParams;
  responseType?: ResponseType;
  headers?: Headers;
  /** If false, the request is sent without the learner's token. */
  auth?: boolean;
  timeout?: number;
}

/** `httpApi` with named arguments instead of positional ones. */
export function requestWith<Reply>(
  httpApi: HttpApi,
  { url, body, params, responseType, headers, auth, timeout }: NamedRequest,
): Promise<ApiResult<Reply>> {
  const details = [params, undefined, responseType, headers, auth, timeout] as const;
  return body ? httpApi.post<Reply>(url, body, ...details) : httpApi.get<Reply>(url, ...details);
}
