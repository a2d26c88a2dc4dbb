import { authVerificationStatus, type UserLoginStatus, userLoginStatus } from "../constants";

const { LEARNER_EMAIL_MUST_VERIFY, LEARNER_MOBILE_MUST_VERIFY } = authVerificationStatus;

function decodePayload(token: unknown): { lok?: unknown } {
  const payload = String(token ?? "").split(".")[1] ?? "";
  const base64 = payload.replaceAll("-", "+").replaceAll("_", "/");
  // The payload needn't be decoded as UTF-8, because only the claim `lok` is read, which consists of digits.
  const claims: unknown = JSON.parse(atob(base64.padEnd(Math.ceil(base64.length / 4) * 4, "=")));
  if (typeof claims !== "object" || claims === null) throw new Error("The token has no claims");
  return claims;
}

/** Reads the bits of `authVerificationStatus` from a token. Throws if the text is not a valid token. */
export function readLocks(token: unknown): number {
  const digits = /^\s*([01]+)/.exec(String(decodePayload(token).lok ?? ""))?.[1];
  return Number.parseInt(digits ?? "0", 2);
}

/**
 * Returns the login status for the bits in a token. If both confirmations are pending, the e-mail address comes first.
 */
export function loginStatusOf(locks: number): UserLoginStatus {
  if (locks & LEARNER_EMAIL_MUST_VERIFY) return userLoginStatus.LOGGED_IN_EMAIL_VERIFICATION_PENDING;
  if (locks & LEARNER_MOBILE_MUST_VERIFY) return userLoginStatus.LOGGED_IN_MOBILE_VERIFICATION_PENDING;
  return userLoginStatus.LOGGED_IN_VERIFIED;
}

export const mustVerifyEmail = (token: unknown): boolean =>
  Boolean(readLocks(token) & LEARNER_EMAIL_MUST_VERIFY);
