import type { ValueOf } from "@/core/constants";

export const POST_SIGNIN_RESTORE_STATE = Object.freeze({
  NOT_RESTORED: 0,
  RESTORING: 1,
  RESTORED: 2,
  RESTORE_FAILED: 3,
  NO_DATA_TO_RESTORE: 4,
} as const);

export const postSiginInRouteActions = Object.freeze({
  POST_SIGNIN_ROUTE_RESTORING: "@postSigninRoute/postSignInRouteRestoring",
  POST_SIGNIN_ROUTE_RESTORED: "@postSigninRoute/postSignInRouteRestored",
  POST_SIGNIN_ROUTE_RESTORE_FAILED: "@postSigninRoute/postSignInRouteRestoredFailed",
  POST_SIGNIN_ROUTE_NO_DATA_TO_RESTORE: "@postSigninRoute/postSignInRouteNoDataToRestore",
  POST_SIGNIN_ROUTE_NOT_RESTORED: "@postSigninRoute/postSignInRouteNotRestored",
} as const);

/** The route that opens after the sign-in. The app only reads its path. */
export interface PostSignInRoute {
  href?: { pathname?: string };
  [member: string]: unknown;
}

export interface PostSignInRouteState {
  postSigninRoute: PostSignInRoute | null;
  postSignInRouteRestoreState: ValueOf<typeof POST_SIGNIN_RESTORE_STATE>;
  /** True when the learner has reached the page that they wanted to open before signing in. */
  shouldRemoveFromPersist?: boolean;
}
