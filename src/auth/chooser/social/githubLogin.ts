/*
 * Opens GitHub's sign-in with the school's mobile client and gives the access token to take. An
 * error first goes to tell, which picks the alert by its code or shows none, and is then passed on
 * as a failure.
 */
import { I18n } from "@/i18n";
import { signInFailures, signInKits } from "@/platform/sign-in-kits";
import { getSignupSettings } from "../../shared/signupSettings";
import { tellProviderFailed, tellSignInFailed } from "./alerts";
import { failure, type ResultConsumer } from "./models";

const scopes = ["identity", "read:user", "user:email"];

function tell(error: unknown): void {
  const { code } = error as { code?: string };
  if (code === signInFailures.REFUSED) tellSignInFailed(I18n.t("test.unknown_error"), I18n.t("ok"));
  // No message is needed if the learner has closed GitHub's sign-in page.
  else if (code !== signInFailures.CANCELLED) tellProviderFailed("Github", error);
}

export async function githubLogin(take: ResultConsumer): Promise<void> {
  const { mobile_client_id, mobile_client_secret, mobile_client_redirection_url } =
    getSignupSettings().github_data ?? {};
  // Without both client values GitHub's page isn't opened: the alert is shown with no error to
  // report, and take isn't called.
  if (!mobile_client_id || !mobile_client_secret) return tellProviderFailed("Github");
  try {
    const { accessToken } = await signInKits.github({
      clientId: mobile_client_id,
      clientSecret: mobile_client_secret,
      redirectUrl: mobile_client_redirection_url ?? "",
      scopes,
    });
    take({ error: false, accessToken, isGithubSignInInitiated: true });
  } catch (error) {
    tell(error);
    take(failure(error));
  }
}
