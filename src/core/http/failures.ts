import { getErrorMessageFromApi } from "@/core/config";
import { apiErrorCodes } from "@/core/constants";
import { describeError, KvoLogger, redact, withoutQuery } from "@/core/log";
import { I18n } from "@/i18n";
import { HttpFailure } from "./client";
import type { ApiError, HttpRequestOptions } from "./models";

type Failure = ApiError["error"];

export const noConnection = (): Failure => ({
  errorCode: apiErrorCodes.API_TIMEOUT,
  errorMessage: I18n.t("Network_error"),
});

const unknownFailure = (): Failure => ({
  errorCode: apiErrorCodes.UNKNOWN_ERROR,
  errorMessage: I18n.t("errorHead.error_404"),
});

export const refusal = (): ApiError => ({
  error: { errorCode: apiErrorCodes.THROTTLED, errorMessage: I18n.t("too_many_http_requests") },
});

export const isUnauthorized = (failure: unknown): boolean =>
  failure instanceof HttpFailure && failure.reply?.status === apiErrorCodes.UNAUTHORIZED;

export function toFailure(failure: unknown, hasSession: boolean): Failure {
  if (!(failure instanceof HttpFailure)) return unknownFailure();
  return failure.reply ? getErrorMessageFromApi(failure.reply, hasSession) : noConnection();
}

/** The request's own headers, query and body aren't logged, because they contain tokens and passwords. */
export function logFailure({ method, url }: HttpRequestOptions, failure: unknown): void {
  const reply = failure instanceof HttpFailure && failure.reply;
  const answer = reply ? ` answered ${reply.status} ${JSON.stringify(redact(reply.data))}` : "";
  const line = `${method} ${withoutQuery(url)}${answer} ${describeError(failure)}`;
  KvoLogger.error("executeHttpRequest", "send", line);
}

/**
 * Whether the request failed because the server can't be reached or is broken. A stale cached response is used only in
 * this case, and not if the server rejects the request.
 */
export const isOutage = ({ errorCode }: Failure): boolean =>
  errorCode === apiErrorCodes.API_TIMEOUT ||
  errorCode === apiErrorCodes.UNKNOWN_ERROR ||
  (errorCode >= 500 && errorCode < 600);

/** Client errors that are about the session or the number of requests, not about what was asked. */
const TEMPORARY: readonly number[] = [apiErrorCodes.UNAUTHORIZED, 408, 429];

/** Whether the server understood the request and refused it. Other errors, such as timeouts, leave the outcome open. */
export function isDenied(error?: { errorCode?: number | string } | null): boolean {
  const code = Number(error?.errorCode);
  return code >= 400 && code < 500 && !TEMPORARY.includes(code);
}
