import {
  notifications,
  USER_SIGN_IN_VALIDITY_PERIOD,
  USER_SIGNED_IN_VERIFY_PERIOD_PERSIST_KEY,
} from "@/core/constants";
import { persist } from "@/core/storage";
import type { ActionContext } from "@/core/store";
import { isWebPlatformBasedApp } from "@/core/utils";

const VERSION = 0;

/** Placeholders that do nothing. Only the school's website, which shares this code, needs these functions. */
export const navigateToSignIn = (): null => null;
export const getCurrentNavigationPath = (): null => null;

/** Signs a learner out of the school's website one day after the sign-in. Does nothing in the phone app. */
export async function checkSignInPeriod({ getState, dispatch, persist: stored }: ActionContext, now: number) {
  const { authToken, isUserAccessedFromNativeApp } = getState().authenticationData;
  if (!isWebPlatformBasedApp || isUserAccessedFromNativeApp || !authToken) return;
  const key = USER_SIGNED_IN_VERIFY_PERIOD_PERSIST_KEY;
  const record = (await stored.getValue(key, VERSION)) as { lastSignedInTS: number } | null;
  const isOver = record !== null && now - record.lastSignedInTS >= USER_SIGN_IN_VALIDITY_PERIOD;
  if (record === null || isOver) persist.setValue(key, { lastSignedInTS: now }, VERSION);
  if (!isOver) return;
  console.log("USER AUTHENTICATION EXPIRED", now);
  dispatch({ type: notifications.CLEAR_CACHE });
  dispatch({ type: notifications.USER_SIGNEDOUT });
  dispatch({ type: notifications.SET_POST_SIGNIN_ROUTE, route: getCurrentNavigationPath() });
  navigateToSignIn();
}
