import { userLoginStatus } from "@/core/identity";
import type { AppStore } from "@/core/store";

/**
 * Signs the learner out at the start if they never confirmed their sign-in. An account that was created during a
 * purchase is complete, though, and only needs its status corrected.
 */
export function endUnfinishedSignIn(store: AppStore): void {
  store.doSetRealUserLoginStatus();
  const isVerified = store.selectUserLoginStatus() === userLoginStatus.LOGGED_IN_VERIFIED;
  if (!isVerified && store.selectAuthToken()) store.doClearAuthData();
}
