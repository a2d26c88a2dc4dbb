import { authVerificationStatus, type UserLoginStatus, userLoginStatus } from "../constants";

const { LEARNER_EMAIL_MUST_VERIFY, LEARNER_MOBILE_MUST_VERIFY } = authVerificationStatus;

function decodePayload(token: unknown): { lok?: unknown } {
  const payload = String(token ?? "").split(".")[1] ?? "";
  const base64 = payload.replaceAll("-", "+").replaceAll("_", "/");
  // Only the claim `lok` is read, which is plain digits, so the bytes may stand for characters.
  const claims: unknown = JSON.parse(atob(base64.padEnd(Math.ceil(base64.length / 4) * 4, "=")));
  if (typeof claims !== "object" || claims === null) throw new Error("The token has no claims");
  return claims;
}

/** The bits of `authVerificationStatus` in a token. Throws when the text is no token. */
export function readLocks(token: unknown): number {
  const digits = /^\s*([01]+)/.exec(String(decodePayload(token).lok ?? ""))?.[1];
  return Number.parseInt(digits ?? "0", 2);
}

/** A token that asks for both confirmations asks for the e-mail address first. */
export function loginStatusOf(locks: number): UserLoginStatus {
  if (locks & LEARNER_EMAIL_MUST_VERIFY) return userLoginStatus.LOGGED_IN_EMAIL_VERIFICATION_PENDING;
  if (locks & LEARNER_MOBILE_MUST_VERIFY) return userLoginStatus.LOGGED_IN_MOBILE_VERIFICATION_PENDING;
  return userLoginStatus.LOGGED_IN_VERIFIED;
}

export const mustVerifyEmail = (token: unknown): boolean =>
  Boolean(readLocks(token) & LEARNER_EMAIL_MUST_VERIFY);
