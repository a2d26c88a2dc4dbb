import { userLoginStatus } from "@/core/identity";
import type { AppStore } from "@/core/store";

/**
 * When the app starts, signs out a learner who hasn't confirmed their e-mail address or phone number. If the app was
 * closed during a purchase, the stored login status is temporary, so the learner's real status is restored first.
 */
export function endUnfinishedSignIn(store: AppStore): void {
  store.doSetRealUserLoginStatus();
  const isVerified = store.selectUserLoginStatus() === userLoginStatus.LOGGED_IN_VERIFIED;
  if (!isVerified && store.selectAuthToken()) store.doClearAuthData();
}
