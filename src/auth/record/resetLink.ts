import { getQueryParamsValue } from "@/core/utils";

/** The id goes into the address of a request, and the link that brings it can come from anybody. */
const USER_ID = /^[\w-]+$/;

export const isUserId = (id: unknown): id is string | number =>
  (typeof id === "number" || typeof id === "string") && id !== 0 && USER_ID.test(String(id));

/** Whose password a link from a reset mail is for: its last path but one names the learner. */
export function setResetPasswordUserInfo(params?: { uri?: unknown } | null) {
  const uri = typeof params?.uri === "string" ? params.uri : null;
  const userId = uri?.split(/[?#]/, 1)[0].split("/").at(-2);
  return {
    userId: isUserId(userId) ? userId : null,
    resetPasswordToken: getQueryParamsValue("reset_password_token", uri),
  };
}
