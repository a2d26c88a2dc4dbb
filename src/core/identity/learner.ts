import { type AuthData, userLoginStatus } from "./authRecord";

const { LOGGED_IN_VERIFIED, NOT_LOGGED_IN, SIGNUP_TO_PAY_INPROGRESS } = userLoginStatus;

type Known = Partial<AuthData> | undefined;

/** Whoever is there, also with something still to confirm. What else the record holds is nobody's. */
export const learnerOf = (record: Known): Partial<AuthData> | undefined =>
  record && record.userLoginStatus !== NOT_LOGGED_IN && (record.studentId || record.authToken)
    ? record
    : undefined;

/** Whether somebody is signed in with nothing left to confirm. */
export const isSignedIn = (record: Known): boolean =>
  record?.userLoginStatus === LOGGED_IN_VERIFIED || record?.userLoginStatus === SIGNUP_TO_PAY_INPROGRESS;
