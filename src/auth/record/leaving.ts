import { type AuthData, isSignedIn, learnerOf } from "@/core/identity";
import { apiStatus, authState } from "../constants";
import { createAuthData } from "./createAuthData";
import type { Rule } from "./outcomes";

/**
 * The sign-in data that is kept when a sign-in is abandoned: the status of the current operation, the learner's choices
 * on this phone, and data from links.
 */
const keptOf = (record: AuthData): Partial<AuthData> => ({
  authState: record.authState,
  apiStatus: record.apiStatus,
  refusal: record.refusal,
  userLoginType: record.userLoginType,
  attemptedLoginType: record.attemptedLoginType,
  isGithubSignInInitiated: record.isGithubSignInInitiated,
  signupTypes: record.signupTypes,
  segmentId: record.segmentId,
  passwordResetToken: record.passwordResetToken,
  passwordResetUserId: record.passwordResetUserId,
  isAdmin: record.isAdmin,
  isAuthTokenExpired: record.isAuthTokenExpired,
  isUserAccessedFromNativeApp: record.isUserAccessedFromNativeApp,
  currentAccessingWebViewDeviceType: record.currentAccessingWebViewDeviceType,
});

/**
 * Abandons a sign-in while a confirmation is pending. The sign-in data is reset, and a copy is kept in `unfinished`. If
 * the learner is completely signed in, nothing changes, because they may only have looked at the sign-in screens.
 */
export function abandonSignIn(record: AuthData): AuthData {
  if (isSignedIn(record)) return record;
  const unfinished = learnerOf(record) ? { ...record, unfinished: undefined } : record.unfinished;
  return { ...createAuthData(), ...keptOf(record), unfinished };
}

/**
 * Continues an abandoned sign-in when the learner comes back by the link in the confirmation mail, unless
 * somebody else has signed in.
 */
export const resumeSignIn = (record: AuthData): AuthData =>
  record.unfinished && !learnerOf(record) ? { ...record.unfinished, segmentId: record.segmentId } : record;

/** Resets the sign-in and its errors, so that a new attempt can start. Signed-in learners stay signed in. */
export const restart: Rule = (record) =>
  isSignedIn(record)
    ? { ...record, authState: authState.IDLE, apiStatus: apiStatus.IDLE, refusal: null }
    : { ...createAuthData(), unfinished: abandonSignIn(record).unfinished };
