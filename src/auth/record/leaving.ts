import { type AuthData, isSignedIn, learnerOf } from "@/core/identity";
import { apiStatus, authState } from "../constants";
import { createAuthData } from "./createAuthData";
import type { Rule } from "./outcomes";

/** What stays when a learner has gone: the operation under way, and what was chosen or handed in on this phone. */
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
 * Gives up a sign-in that still has something to confirm. The record then holds nobody, and what was begun lies apart.
 * A learner who is signed in stays: they only look at the ways in, or try another account.
 */
export function abandonSignIn(record: AuthData): AuthData {
  if (isSignedIn(record)) return record;
  const unfinished = learnerOf(record) ? { ...record, unfinished: undefined } : record.unfinished;
  return { ...createAuthData(), ...keptOf(record), unfinished };
}

/** The learner came back by the link in the mail, before anybody else signed in. */
export const resumeSignIn = (record: AuthData): AuthData =>
  record.unfinished && !learnerOf(record) ? { ...record.unfinished, segmentId: record.segmentId } : record;

/** Signing in begins anew, without what went wrong before. */
export const restart: Rule = (record) =>
  isSignedIn(record)
    ? { ...record, authState: authState.IDLE, apiStatus: apiStatus.IDLE, refusal: null }
    : { ...createAuthData(), unfinished: abandonSignIn(record).unfinished };
