/*
 * Replaces the sign-in SDKs in browsers with results from the simulated device. Until a test sets
 * something else, each sign-in fails with "no_services".
 */
import { exposeControls } from "../simulated-device";
import { type AppleButtonProps, type SignInKits, signInError, signInFailures } from "./contract";

export type {
  AppleAccount,
  AppleButtonProps,
  FacebookAccount,
  GithubOrder,
  GithubToken,
  GoogleAccount,
} from "./contract";
export { signInFailures } from "./contract";

const { NO_SERVICES } = signInFailures;
const controls = exposeControls("signInKits", {
  google: NO_SERVICES,
  facebook: NO_SERVICES,
  github: NO_SERVICES,
  apple: NO_SERVICES,
});

/**
 * A string is thrown as an error code, and everything else is the result. So null for Facebook
 * resolves, which means cancelled.
 */
async function answer<T>(prepared: T | string): Promise<T> {
  if (typeof prepared === "string") throw signInError(prepared);
  return prepared;
}

/** The SDKs only exist on phones. In browsers, tests set their results. */
export const signInKits: SignInKits = {
  // The control is read at each call, so a test can change the result between sign-ins.
  google: () => answer(controls.google),
  hasFacebook: true,
  facebook: () => answer(controls.facebook),
  github: () => answer(controls.github),
  apple: () => answer(controls.apple),
};

export const AppleButton = (_: AppleButtonProps) => null;
export const GithubWindow = () => null;
