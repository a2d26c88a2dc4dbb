import { type AuthData, userLoginStatus } from "./authRecord";

const { LOGGED_IN_VERIFIED, NOT_LOGGED_IN, SIGNUP_TO_PAY_INPROGRESS } = userLoginStatus;

type Known = Partial<AuthData> | undefined;

/**
 * Returns the record if somebody is signed in, even if a confirmation is still pending. Otherwise its other members
 * have no meaning.
 */
export const learnerOf = (record: Known): Partial<AuthData> | undefined =>
  record && record.userLoginStatus !== NOT_LOGGED_IN && (record.studentId || record.authToken)
    ? record
    : undefined;

/** Whether somebody is signed in and no confirmation is pending. */
export const isSignedIn = (record: Known): boolean =>
  record?.userLoginStatus === LOGGED_IN_VERIFIED || record?.userLoginStatus === SIGNUP_TO_PAY_INPROGRESS;
