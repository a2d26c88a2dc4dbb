import { type AuthData, userLoginStatus } from "./authRecord";

const { LOGGED_IN_VERIFIED, NOT_LOGGED_IN, SIGNUP_TO_PAY_INPROGRESS } = userLoginStatus;

type Known = Partial<AuthData> | undefined;

/**
 * Returns the sign-in record if somebody is signed in, even if the confirmation of the e-mail address or
 * phone number is still pending. Otherwise returns undefined.
 */
export const learnerOf = (record: Known): Partial<AuthData> | undefined =>
  record && record.userLoginStatus !== NOT_LOGGED_IN && (record.studentId || record.authToken)
    ? record
    : undefined;

/**
 * Whether somebody is signed in. A learner who still has to confirm an e-mail address or phone number only
 * counts as signed in during a purchase that was started before signing in.
 */
export const isSignedIn = (record: Known): boolean =>
  record?.userLoginStatus === LOGGED_IN_VERIFIED || record?.userLoginStatus === SIGNUP_TO_PAY_INPROGRESS;
