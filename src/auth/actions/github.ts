import { failWith } from "@/core/app-state";
import { OS } from "@/core/constants";
import { type HttpApi, requestWith } from "@/core/http";
import { I18n } from "@/i18n";
import { API_URLS, GITHUB_MOBILE_URLS } from "../addresses";

const TIMEOUT = 10_000;

interface GithubUser {
  id: number;
  name?: string | null;
  email?: string | null;
}
interface GithubAddress {
  email: string;
  primary: boolean;
  verified?: boolean;
}
interface GithubCodeAnswer {
  email?: string;
  access_token?: string;
  user?: { id: number; login: string };
}

const failure = () => failWith(I18n.t("common:errorHead.gitHubLoginFailed"));

/**
 * Returns the account's primary e-mail address, unless it is unverified. An unverified address may belong to somebody
 * else, and the learner would be signed in to that person's account.
 */
function primaryAddress(addresses: GithubAddress[]): string | undefined {
  const primary = addresses.find((address) => address.primary);
  return primary?.verified === false ? undefined : primary?.email;
}

async function byAccessToken(httpApi: HttpApi, accessToken: string) {
  const headers = { Authorization: `Bearer ${accessToken}`, Accept: "application/json" };
  const ask = <Reply>(url: string) =>
    requestWith<Reply>(httpApi, { url, headers, auth: false, timeout: TIMEOUT });
  const [user, addresses] = await Promise.all([
    ask<GithubUser>(GITHUB_MOBILE_URLS.AUTH_GITHUB_USER),
    ask<GithubAddress[]>(GITHUB_MOBILE_URLS.AUTH_GITHUB_USER_EMAIL),
  ]);
  const { id, name, email } = user.response;
  return { email: email || primaryAddress(addresses.response), name, id };
}

async function byCode(httpApi: HttpApi, code: string) {
  const query = { device_type: OS, is_id: true, code };
  const { response } = await httpApi.get<GithubCodeAnswer>(API_URLS.AUTH_GITHUB_USER, query);
  const { email, access_token, user } = response;
  return { email, name: user?.login, id: user?.id, access_token };
}

interface GithubPass {
  accessToken?: string | null;
  code?: string | null;
}

/**
 * The fields that GitHub provides for a social sign-in. Rejects if there is no e-mail address, because the address
 * identifies the learner.
 */
export async function githubFields(httpApi: HttpApi, { accessToken, code }: GithubPass) {
  if (!accessToken && !code) return {};
  const asked = accessToken ? byAccessToken(httpApi, accessToken) : byCode(httpApi, code as string);
  const { id, ...account } = await asked.catch(() => Promise.reject(failure()));
  if (!account.email || !id) throw failure();
  return { ...account, uid: String(id), social_id: String(id) };
}
