/*
 * Handles signing up, signing in with a password or a one-time link, and signing out. A request
 * that fails a check is refused with status 422 before the account changes; a successful sign-in
 * or sign-up ends in signInAnswer, which issues the session token. Links depend on the exchange
 * tokens in the school's accounts: issueExchangeToken stores an unused one for a signed-in
 * learner, and signInByLink marks it as used. Signing out records the id of the session token,
 * which readToken then rejects.
 */
import { json, refuse } from "../kernel/reply";
import type { Body, Call, LearnerCall } from "../kernel/routes";
import { addAccount, findAccount, findByEmail, findByUsername } from "./data";
import { sendConfirmation } from "./mails";
import { settingsOf, signInAnswer } from "./signInAnswer";
import { readToken } from "./tokens";

/** Stores the segment (such as an exam or a year) that the visitor chose before signing in. */
function keepSegment(body: Body, account: { segment: { id: number; path: string } | null }) {
  // A sign-in without a segment leaves the earlier choice in place.
  if (!body.segment_id) return;
  account.segment = { id: Number(body.segment_id), path: String(body.segment_path ?? "") };
}

export function signUpSettings(call: Call) {
  const { signup_type, signup_settings } = settingsOf(call);
  return json({ signup_type, signup_settings: JSON.stringify(signup_settings) });
}

export function signIn(call: Call) {
  const { accounts } = call.school;
  const { email, username, password } = call.body;
  const account = findByEmail(accounts, email) ?? findByUsername(accounts, username);
  // The first test matters for accounts without a password: if the request had none either,
  // undefined would equal undefined and the comparison alone would let it through.
  if (!account?.password || account.password !== password) {
    return refuse(422, "That e-mail address or password is not right. Please check both and try again.");
  }
  keepSegment(call.body, account);
  return signInAnswer(call, account);
}

/**
 * Returns the message for the first rule that the sign-up breaks, or undefined if it may go ahead.
 * signUp calls it before it touches an account.
 */
function refusal(call: Call, user: Body) {
  const password = String(user.password ?? "");
  if (settingsOf(call).is_signup_restricted) return "The academy is not taking new learners at the moment.";
  if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(String(user.email ?? "").trim()))
    return "Please enter a valid e-mail address.";
  if (password.length < 8) return "Please choose a password of 8 characters or more.";
  // An address counts as in use only if its account has a password. A buyer without one passes,
  // and signUp completes the existing account.
  if (findByEmail(call.school.accounts, user.email)?.password)
    return "This e-mail address is already in use. Sign in instead.";
  if (findByUsername(call.school.accounts, user.username))
    return "This user name is taken. Please choose another.";
  return undefined;
}

export function signUp(call: Call) {
  const user = (call.body.user ?? {}) as Body;
  const message = refusal(call, user);
  if (message) return refuse(422, message);
  const email = String(user.email).trim();
  const { accounts } = call.school;
  // A visitor who has bought something already has an account, but no password.
  const account = findByEmail(accounts, email) ?? addAccount(accounts, { name: email.split("@")[0], email });
  Object.assign(account, {
    username: String(user.username ?? ""),
    password: String(user.password),
    emailConfirmed: false,
    profileFilled: false,
    segment: null,
  });
  // Has to follow the assignment above, which resets the segment to null.
  keepSegment(call.body, account);
  sendConfirmation(call.school, account, call.now);
  return signInAnswer(call, account, { is_new_signup: true });
}

export function signInByLink(call: Call) {
  const { accounts } = call.school;
  const exchange = accounts.exchangeTokens.get(String(call.body.pellumo_login_token ?? ""));
  const account = exchange && findAccount(accounts, exchange.account);
  if (!account || exchange.isUsed) return refuse(422, "This sign-in link has been used or has run out.");
  exchange.isUsed = true;
  return signInAnswer(call, account);
}

export function issueExchangeToken({ school, learner, now }: LearnerCall) {
  const token = `exchange-${learner.id}-${now}`;
  school.accounts.exchangeTokens.set(token, { account: learner.id, isUsed: false });
  return json({ pellumo_login_token: token });
}

export function signOut({ school, token, now }: LearnerCall) {
  // An expired or already signed-out token gives no claims. There is nothing to record then, and
  // the answer is the same.
  const claims = readToken(school.accounts, token, now);
  if (claims) school.accounts.signedOut.add(claims.jti);
  return json({ message: "Signed out" });
}
