/*
 * Handles forgotten passwords and the confirmation of e-mail addresses. Each starts with a mail
 * whose key is stored in mailKeys; the request from the link brings the key back, and the account
 * is found or checked with it. The app then asks for the e-mail status to get a token that
 * reflects the change.
 */
import { json, refuse } from "../kernel/reply";
import type { Call, LearnerCall } from "../kernel/routes";
import { findAccount, findByEmail, isStaff } from "./data";
import { sendConfirmation, sendPasswordReset } from "./mails";
import { issueToken } from "./tokens";

export function mailPasswordLink({ school, body, now }: Call) {
  const account = findByEmail(school.accounts, body.email);
  if (!account) return refuse(404, "There is no learner with this e-mail address.");
  sendPasswordReset(school, account, now);
  return json({ is_admin: isStaff(account) });
}

export function setPassword({ school, params, body }: Call) {
  const key = String(body.reset_password_token ?? "");
  const account = findAccount(school.accounts, Number(params.id));
  // An unknown key yields undefined, which equals no id, so one comparison covers both missing and
  // foreign keys.
  if (!account || school.accounts.mailKeys.get(key) !== account.id) {
    return refuse(422, "This link has been used or has run out. Please ask for a new one.");
  }
  const password = String(body.password ?? "");
  if (password.length < 8) return refuse(422, "Please choose a password of 8 characters or more.");
  if (password !== body.password_confirmation) return refuse(422, "The two passwords differ.");
  account.password = password;
  // The key is deleted only on success, so after a password that is too short the same link still
  // works.
  school.accounts.mailKeys.delete(key);
  return json({ is_admin: isStaff(account) });
}

export function mailConfirmation({ school, learner, now }: LearnerCall) {
  sendConfirmation(school, learner, now);
  return json({ message: "Sent" });
}

export function confirmAddress({ school, params }: Call): boolean {
  // Account ids start at 101, so 0 for an unknown key finds nobody.
  const account = findAccount(school.accounts, school.accounts.mailKeys.get(params.key) ?? 0);
  if (account) account.emailConfirmed = true;
  return Boolean(account);
}

export const confirmByApp = (call: Call) =>
  confirmAddress(call) ? json({ confirmed: true }) : refuse(404, "This link has been used or has run out.");

export const emailStatus = ({ school, learner, now }: LearnerCall) =>
  json({ jwt: issueToken(school.accounts, learner, now) });
