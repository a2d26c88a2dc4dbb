/*
 * Signs in with Google's SDK, using the school's web client id, and passes the id token and the
 * account data to take; an error becomes a failure result.
 */
import { getCustomerConfig } from "@/core/config";
import { KvoLogger } from "@/core/log";
import { signInFailures, signInKits } from "@/platform/sign-in-kits";
import { tellProviderFailed } from "./alerts";
import { failure, type ResultConsumer } from "./models";

const { CANCELLED, IN_PROGRESS, NO_SERVICES } = signInFailures;
/**
 * For these codes the learner sees no alert and a warning is logged. Other errors, also those
 * without a code, are shown and go to the crash reporter.
 */
const silent: readonly unknown[] = [CANCELLED, IN_PROGRESS, NO_SERVICES];

export async function googleLogin(take: ResultConsumer): Promise<void> {
  try {
    const webClientId = getCustomerConfig().GPLUS_WEB_CLIENT_ID;
    const { idToken, email, name, id } = await signInKits.google({ webClientId, scopes: ["email"] });
    take({ error: false, accessToken: idToken, email, name, id });
  } catch (error) {
    if (silent.includes((error as { code?: string }).code))
      KvoLogger.warn("social", "googleLogin()", `Google login failed ${error}`);
    else tellProviderFailed("Google", error);
    take(failure(error));
  }
}
