import { buildValues } from "@/platform/build";
import type { Typed } from "./models";

/** What the learner chose or began before signing in. */
export interface Luggage {
  segmentId: number | null;
  segmentPath: string;
  inProgressPayment: boolean;
}

type SignIn = Parameters<StoreActions["doSigninUser"]>;
type SignUp = Parameters<StoreActions["doSignupUser"]>;

export function signInWith(typed: Typed, isByUserName: boolean, luggage: Luggage): SignIn {
  const { segmentId, segmentPath, inProgressPayment } = luggage;
  const email = isByUserName ? null : typed.email.trim();
  const userName = isByUserName ? typed.userName : null;
  return [email, typed.password, userName, null, null, inProgressPayment, segmentId, segmentPath];
}

/** Every account has an address; one with a user name gets it from the platform's own domain. */
const addressOf = (userName: string) => `${userName}@${buildValues.USER_NAME_MAIL_DOMAIN ?? ""}`;

export function signUpWith(typed: Typed, isByUserName: boolean, luggage: Luggage): SignUp {
  const { userName, password, referralCode } = typed;
  if (isByUserName) return [addressOf(userName), password, userName, referralCode];
  const { segmentId, segmentPath, inProgressPayment } = luggage;
  const account = [typed.email.trim(), password, null, referralCode] as const;
  return [...account, null, null, null, segmentId, segmentPath, inProgressPayment];
}
