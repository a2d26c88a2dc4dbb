import { userLoginStatus } from "@/core/identity";
import type { AppStore } from "@/core/store";

/**
 * A sign-in that never got to its confirmation does not outlive the app. One that was made on the way to a purchase
 * is complete, though, and only carries the purchase's status until now.
 */
export function endUnfinishedSignIn(store: AppStore): void {
  store.doSetRealUserLoginStatus();
  const isVerified = store.selectUserLoginStatus() === userLoginStatus.LOGGED_IN_VERIFIED;
  if (!isVerified && store.selectAuthToken()) store.doClearAuthData();
}
