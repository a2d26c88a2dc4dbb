/*
 * Checks the e-mail address, password and user name typed into a sign-in or sign-up form, and
 * returns a verdict with a translated message if something is wrong. The problem functions return
 * the key of the first rule that the text breaks, or undefined, and verdict turns this key into a
 * Validation with the caller's t.
 */
import { checkIsValidEmail } from "@/core/utils";
import type { TextKey } from "@/i18n";
import { type EmailAuthMode, emailAuthMode, passwordLength, userNameLength } from "../constants";

export interface Validation {
  isValid: boolean;
  errMsg?: string;
}

type Text = string | null | undefined;
type AccountKey = Extract<TextKey<"account">, string>;
type Translate = (key: AccountKey) => string;

const verdict = (problem: AccountKey | undefined, t: Translate): Validation =>
  problem ? { isValid: false, errMsg: t(problem) } : { isValid: true };

function passwordProblem(text: Text, isSignIn: boolean): AccountKey | undefined {
  // A missing or empty password is refused at sign-in too, because this test comes before isSignIn
  // is looked at.
  if (!text) return "invalidPassword";
  if (!isSignIn && text.length < passwordLength.MIN_PASSWORD_LENGTH) return "password_min_len";
  return text.length > passwordLength.MAX_PASSWORD_LENGTH ? "password_max_length" : undefined;
}

function userNameProblem(text: Text): AccountKey | undefined {
  if (!text) return "invalid_userName";
  // Both limits are inclusive: a name exactly as long as the minimum or the maximum passes.
  if (text.length < userNameLength.MIN_USERNAME_LENGTH) return "userName_min_len";
  if (text.length > userNameLength.MAX_USERNAME_LENGTH) return "userName_max_len";
  return /^[A-Za-z\d/-]+$/.test(text) ? undefined : "invalid_userName_characters";
}

export const isEmailValid = (text: Text, t: Translate): Validation =>
  verdict(checkIsValidEmail(text) ? undefined : "invalid_email", t);

/** Existing passwords may be shorter than today's minimum length, so a sign-in doesn't check the length. */
export const isPasswordValid = (text: Text, mode: EmailAuthMode | "" | undefined, t: Translate): Validation =>
  verdict(passwordProblem(text, mode === emailAuthMode.AUTH_MODE_SIGNIN), t);

export const isUserNameValid = (text: Text, t: Translate): Validation => verdict(userNameProblem(text), t);
