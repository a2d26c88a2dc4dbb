import { type GithubOrder, type GithubToken, signInError, signInFailures } from "./contract";

const AUTHORIZE_URL = "https://github.com/login/oauth/authorize";
const TOKEN_URL = "https://github.com/login/oauth/access_token";

export function authorizeUrl({ clientId, redirectUrl, scopes }: GithubOrder, state: string): string {
  const query = new URLSearchParams({
    client_id: clientId,
    redirect_uri: redirectUrl,
    scope: scopes.join(" "),
    state,
    response_type: "code",
    // The web view may still be signed in to GitHub with the account of another learner on this phone.
    prompt: "select_account",
  });
  return `${AUTHORIZE_URL}?${query}`;
}

export const isRedirect = (url: string, { redirectUrl }: GithubOrder) =>
  url === redirectUrl || url.startsWith(`${redirectUrl}?`);

/** Returns the one-time code from the redirect URL. Throws if the URL belongs to another sign-in request. */
export function readCode(url: string, state: string): string {
  const answer = new URLSearchParams(url.slice(url.indexOf("?") + 1).split("#")[0]);
  const code = answer.get("code");
  if (code && answer.get("state") === state) return code;
  if (answer.get("error") === "access_denied") throw signInError(signInFailures.CANCELLED);
  throw signInError(signInFailures.REFUSED, answer.get("error") ?? "The answer is not for this request");
}

export async function exchangeCode(order: GithubOrder, code: string): Promise<GithubToken> {
  const response = await fetch(TOKEN_URL, {
    method: "POST",
    headers: { Accept: "application/json", "Content-Type": "application/json" },
    body: JSON.stringify({
      client_id: order.clientId,
      client_secret: order.clientSecret,
      redirect_uri: order.redirectUrl,
      code,
    }),
  });
  const answer = await response.json();
  if (answer.access_token) return { accessToken: answer.access_token };
  throw signInError(signInFailures.REFUSED, answer.error ?? `Status ${response.status}`);
}
