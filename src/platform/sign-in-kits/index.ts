/*
 * Combines the phone sign-ins into one object behind a shared interface. `hasFacebook` is computed
 * once, when the module loads, and is true only if both the app id and the client token are set
 * and not empty.
 */
import { buildValues } from "../build";
import { signInWithApple } from "./apple";
import type { SignInKits } from "./contract";
import { signInWithFacebook } from "./facebook";
import { signInWithGithub } from "./github";
import { signInWithGoogle } from "./google";

export { AppleButton } from "./AppleButton";
export type {
  AppleAccount,
  AppleButtonProps,
  FacebookAccount,
  GithubOrder,
  GithubToken,
  GoogleAccount,
} from "./contract";
export { signInFailures } from "./contract";
export { GithubWindow } from "./GithubWindow";

export const signInKits: SignInKits = {
  google: signInWithGoogle,
  hasFacebook: Boolean(buildValues.FB_APP_ID && buildValues.FB_CLIENT_TOKEN),
  facebook: signInWithFacebook,
  github: signInWithGithub,
  apple: signInWithApple,
};
