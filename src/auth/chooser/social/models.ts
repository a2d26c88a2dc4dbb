/** What a provider's own sign-in came to. */
export interface SocialSignInResult {
  /** True when the learner cancelled, too. */
  error: boolean;
  err?: unknown;
  /** What the platform checks with the provider. */
  accessToken?: string | null;
  email?: string | null;
  name?: string | null;
  id?: string | null;
  isGithubSignInInitiated?: boolean;
}

export type ResultConsumer = (result: SocialSignInResult) => void;

export const failure = (err: unknown): SocialSignInResult => ({ error: true, err });
