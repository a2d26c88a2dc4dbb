import { apiErrorCodes } from "@/core/constants";
import { safeJsonParse } from "@/core/utils";

/** The body of an error response. */
export interface RefusalBody {
  /** The message for learners; `msg` is its older name. To show the message, use `errorMessage` of `ApiErrorRecord`. */
  message?: unknown;
  msg?: unknown;
  /** The server's own error code. Only coupon errors are known to have one, such as "EXPIRED COUPON". */
  err_code?: string;
}

/** A failed request. To find out why the server refused it, read `errorResponse.err_code`, not `errorCode`. */
export interface ApiErrorRecord {
  /** The HTTP status of the response, or one of the app's own `apiErrorCodes`. */
  errorCode: number;
  errorMessage: string;
  errorResponse?: RefusalBody;
}

const UNKNOWN_MESSAGE = "Something Went Wrong!";
const SESSION_MESSAGE = "Your login session is expired. Please logout and relogin";

type Json = Record<string, unknown>;
const isRecord = (value: unknown): value is Json => typeof value === "object" && value !== null;

/** A message may be JSON with a template and its variables. The variable `time` is shown in local time. */
function constructErrorMessageForStringifyErrors(text: string): string {
  const pattern = safeJsonParse(text);
  if (!isRecord(pattern) || typeof pattern.message !== "string") return text;
  const variables = isRecord(pattern.variables) ? pattern.variables : {};
  return Object.entries(variables).reduce((message, [name, value]) => {
    const shown = name === "time" ? new Date(value as string | number).toLocaleString() : String(value);
    return message.replace(`{{${name}}}`, () => shown);
  }, pattern.message);
}

// Arrays, objects and null can't be shown as a message.
const asText = (message: unknown) =>
  typeof message === "string" || typeof message === "number" ? String(message) : UNKNOWN_MESSAGE;

const messageOf = (body: Json): string =>
  "message" in body ? constructErrorMessageForStringifyErrors(asText(body.message)) : asText(body.msg);

/**
 * Converts any error response into an `ApiErrorRecord`. Never throws. Without a session, "unauthorized" doesn't mean
 * that the session has expired, so the server's message is kept, for example for a wrong password.
 */
export function getErrorMessageFromApi(response: unknown, hasSession = true): ApiErrorRecord {
  const unknown = { errorCode: apiErrorCodes.UNKNOWN_ERROR, errorMessage: UNKNOWN_MESSAGE };
  if (!isRecord(response)) return unknown;
  const { status, data } = response as { status: number; data?: unknown };
  if (status === apiErrorCodes.UNAUTHORIZED && hasSession)
    return { errorCode: status, errorMessage: SESSION_MESSAGE };
  if (!data) return { errorCode: status, errorMessage: UNKNOWN_MESSAGE };
  if (!isRecord(data)) return unknown;
  return { errorCode: status, errorMessage: messageOf(data), errorResponse: data };
}
