/*
 * Signs in with Facebook's SDK, then fetches the id, name and e-mail address of the account from
 * the Graph API with the token received. The result goes to take, also when the learner cancels or
 * a step fails.
 */
import { executeCall } from "@/core/http";
import { signInKits } from "@/platform/sign-in-kits";
import { FACEBOOK_GRAPH_URL } from "../../addresses";
import { tellProviderFailed } from "./alerts";
import { failure, type ResultConsumer } from "./models";

interface Profile {
  id: string;
  name?: string;
  email?: string;
}

const TIMEOUT = 10_000;

async function fetchProfile(userId: string, accessToken: string): Promise<Profile> {
  const { response } = await executeCall<Profile>({
    url: `${FACEBOOK_GRAPH_URL}/${encodeURIComponent(userId)}`,
    method: "get",
    params: { fields: "name,email", access_token: accessToken },
    timeout: TIMEOUT,
  });
  return response;
}

export async function facebookLogin(take: ResultConsumer): Promise<void> {
  try {
    const account = await signInKits.facebook(["public_profile", "email"]);
    // A missing account means that the learner has cancelled, so no alert is shown.
    if (!account) return take(failure("Cancelled by user"));
    const { id, email, name } = await fetchProfile(account.userId, account.accessToken);
    take({ error: false, accessToken: account.accessToken, id, email, name });
  } catch (error) {
    tellProviderFailed("Facebook", error);
    take(failure(error));
  }
}
