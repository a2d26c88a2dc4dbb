import type { Extras, Given } from "../actions/bodies";

type Text = Given<string>;

// The store's sign-in actions have positional parameters. The functions in this file take named parameters, and pass an
// empty text for each missing value.

export interface Credentials extends Extras {
  email?: Text;
  password?: Text;
  username?: Text;
  inProgressPayment?: boolean;
  /** A token from a sign-in in another app, which is used instead of the typed credentials. */
  exchangeToken?: string;
}

export function signIn(doSigninUser: StoreActions["doSigninUser"], given: Credentials): Promise<void> {
  const { email = "", password = "", username = "", rtoken = "", isCustomDomain = "" } = given;
  const { inProgressPayment = "", segmentId = "", segmentPath = "", courseId = "", pricingId = "" } = given;
  const account = [email, password, username, rtoken, isCustomDomain] as const;
  const more = [inProgressPayment, segmentId, segmentPath, courseId, pricingId] as const;
  return doSigninUser(...account, ...more, given.exchangeToken);
}

interface SocialAccount extends Extras {
  email?: Text;
  name?: Text;
  id?: Text;
  accessToken: string;
  provider: number;
  githubCode?: Text;
  isGithubSignInInitiated?: boolean;
}

export function signInByProvider(doSocialSignin: StoreActions["doSocialSignin"], given: SocialAccount) {
  const { email, name, id, accessToken, provider, isGithubSignInInitiated } = given;
  const { segmentId, segmentPath, courseId = "", pricingId = "", githubCode = "" } = given;
  const account = [email, name, id, accessToken, provider] as const;
  const more = [segmentId, segmentPath, courseId, pricingId, githubCode] as const;
  return doSocialSignin(...account, ...more, isGithubSignInInitiated);
}
