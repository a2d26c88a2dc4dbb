import { apiErrorCodes } from "@/core/constants";
import { safeJsonParse } from "@/core/utils";

/** What the platform sends with a refusal. */
export interface RefusalBody {
  /** What learners read, and its older name; `errorMessage` holds it as it is shown. */
  message?: unknown;
  msg?: unknown;
  /** The platform's own code of the refusal. Only that of a coupon is known to have one, such as "EXPIRED COUPON". */
  err_code?: string;
}

/** How a request failed. Why the platform refused it is told by `errorResponse.err_code`, never by `errorCode`. */
export interface ApiErrorRecord {
  /** The reply's HTTP status, or one of the app's own `apiErrorCodes`. */
  errorCode: number;
  errorMessage: string;
  errorResponse?: RefusalBody;
}

const UNKNOWN_MESSAGE = "Something Went Wrong!";
const SESSION_MESSAGE = "Your login session is expired. Please logout and relogin";

type Json = Record<string, unknown>;
const isRecord = (value: unknown): value is Json => typeof value === "object" && value !== null;

/** A message may be the JSON text of a pattern with its variables; `time` is shown in local time. */
function constructErrorMessageForStringifyErrors(text: string): string {
  const pattern = safeJsonParse(text);
  if (!isRecord(pattern) || typeof pattern.message !== "string") return text;
  const variables = isRecord(pattern.variables) ? pattern.variables : {};
  return Object.entries(variables).reduce((message, [name, value]) => {
    const shown = name === "time" ? new Date(value as string | number).toLocaleString() : String(value);
    return message.replace(`{{${name}}}`, () => shown);
  }, pattern.message);
}

// A list, a record or null can't be shown as a text.
const asText = (message: unknown) =>
  typeof message === "string" || typeof message === "number" ? String(message) : UNKNOWN_MESSAGE;

const messageOf = (body: Json): string =>
  "message" in body ? constructErrorMessageForStringifyErrors(asText(body.message)) : asText(body.msg);

/**
 * Turns any error reply of the platform into the app's error record. Never throws. Without a session none can have
 * run out: a refusal then says itself what it means, for example a wrong password.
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
