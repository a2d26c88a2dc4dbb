import { getQueryParamsValue } from "@/core/utils";

/**
 * The characters that a learner's id may contain. The id becomes part of a request's URL, and anybody can create a link
 * with any id.
 */
const USER_ID = /^[\w-]+$/;

export const isUserId = (id: unknown): id is string | number =>
  (typeof id === "number" || typeof id === "string") && id !== 0 && USER_ID.test(String(id));

/**
 * Reads the learner's id and the token from the link in an e-mail for resetting a password. The id is the
 * second to last segment of the path.
 */
export function setResetPasswordUserInfo(params?: { uri?: unknown } | null) {
  const uri = typeof params?.uri === "string" ? params.uri : null;
  const userId = uri?.split(/[?#]/, 1)[0].split("/").at(-2);
  return {
    userId: isUserId(userId) ? userId : null,
    resetPasswordToken: getQueryParamsValue("reset_password_token", uri),
  };
}
