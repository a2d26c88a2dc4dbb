import { buildValues } from "@/platform/build";
import type { Credentials } from "../shared/signIn";
import type { Typed } from "./models";

/** What a visitor has chosen before signing in: a segment (such as an exam or a year), or a purchase. */
export interface Luggage {
  segmentId: number | null;
  segmentPath: string;
  inProgressPayment: boolean;
}

type SignUp = Parameters<StoreActions["doSignupUser"]>;

export function signInWith(typed: Typed, isByUserName: boolean, luggage: Luggage): Credentials {
  const { email, password, userName } = typed;
  const account = isByUserName
    ? { email: null, username: userName }
    : { email: email.trim(), username: null };
  return { ...account, password, ...luggage };
}

/**
 * Every account needs an e-mail address, so learners with a user name get an address on the domain from the build
 * settings.
 */
const addressOf = (userName: string) => `${userName}@${buildValues.USER_NAME_MAIL_DOMAIN ?? ""}`;

export function signUpWith(typed: Typed, isByUserName: boolean, luggage: Luggage): SignUp {
  const { userName, password, referralCode } = typed;
  if (isByUserName) return [addressOf(userName), password, userName, referralCode];
  const { segmentId, segmentPath, inProgressPayment } = luggage;
  const account = [typed.email.trim(), password, null, referralCode] as const;
  return [...account, null, null, null, segmentId, segmentPath, inProgressPayment];
}
