/** What a provider such as Google returns when the learner has signed in there. */
export interface SocialSignInResult {
  /** Also true if the learner cancelled. */
  error: boolean;
  err?: unknown;
  /** The school's server verifies this token with the provider. */
  accessToken?: string | null;
  email?: string | null;
  name?: string | null;
  id?: string | null;
  isGithubSignInInitiated?: boolean;
}

export type ResultConsumer = (result: SocialSignInResult) => void;

export const failure = (err: unknown): SocialSignInResult => ({ error: true, err });
