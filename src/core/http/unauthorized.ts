import { navigatorScreens } from "@/core/constants";
import { isEventHost, isOwnHost, isSigner } from "./hosts";
import type { HttpRequestOptions, ShapedCall } from "./models";
import { readSession } from "./session";

type OpenScreen = (routeName: typeof navigatorScreens.SIGNIN) => void;
let openScreen: OpenScreen | undefined;

/** Registers the function that opens the sign-in screen when the server no longer accepts the learner's token. */
export function onUnauthorized(open: OpenScreen): void {
  openScreen = open;
}

/** Whether the learner who sent a request is still the one who is signed in. */
export const isStillSignedIn = ({ store, authToken }: HttpRequestOptions): boolean =>
  store !== undefined && readSession(store).authToken === (authToken || undefined);

/**
 * Opens the sign-in screen after an "unauthorized" response, and marks the learner's token as expired. A late
 * response to a request with a former token is ignored. The service that signs upload URLs is called without
 * a token, so its response doesn't mark the token as expired.
 */
export function handleUnauthorized(call: ShapedCall): void {
  if (!(isOwnHost(call.url) || isSigner(call.url)) || isEventHost(call.url)) return;
  if (call.store && call.token && !isStillSignedIn(call)) return;
  if (call.store && call.token) expireToken(call.store);
  openScreen?.(navigatorScreens.SIGNIN);
}

const expireToken = (store: object) =>
  (store as { doSetAutTokenExpired?: () => unknown }).doSetAutTokenExpired?.();
