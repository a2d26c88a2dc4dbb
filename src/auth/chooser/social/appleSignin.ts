/*
 * Gets the learner's account from Apple's sign-in and passes it straight to the store action; an
 * error thrown by either step ends in the log.
 */
import { KvoLogger } from "@/core/log";
import { signInKits } from "@/platform/sign-in-kits";

type Consumer = StoreActions["doSocialSignin"];

/**
 * Apple may leave out the name, for example at a repeated sign-in. If either part is missing, Me
 * is used.
 */
const fullName = (givenName: string | null, familyName: string | null) =>
  givenName && familyName ? `${givenName} ${familyName}` : "Me";

/** Signs in with Apple. If the learner cancels, no error is shown. */
export async function requestAppleSignin(
  signIn: Consumer,
  loginType: number,
  segmentId: number | null,
  segmentPath: string,
): Promise<void> {
  try {
    const { email, givenName, familyName, user, authorizationCode } = await signInKits.apple();
    const name = fullName(givenName, familyName);
    await signIn(email, name, user, authorizationCode, loginType, segmentId, segmentPath);
  } catch (error) {
    KvoLogger.warn("social", "requestAppleSignin()", String(error));
  }
}
