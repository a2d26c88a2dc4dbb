/*
 * Puts mails into the school's own list instead of sending them. Links contain a random key, which
 * is stored with the account's id in mailKeys so that a later request can find the account.
 */
import { randomBytes } from "node:crypto";
import type { School } from "../school";
import type { Account } from "./data";

export interface Mail {
  to: string;
  subject: string;
  text: string;
  link?: string;
  sent: string;
}

/**
 * Adds the time and puts the mail in front, so readers find the newest first.
 */
const send = (school: School, now: number, mail: Omit<Mail, "sent">) =>
  void school.mails.unshift({ ...mail, sent: new Date(now).toISOString() });

/**
 * Twelve random bytes give a key of 24 hexadecimal characters.
 */
function newKey(school: School, account: Account): string {
  const key = randomBytes(12).toString("hex");
  school.accounts.mailKeys.set(key, account.id);
  return key;
}

export const sendConfirmation = (school: School, account: Account, now: number) =>
  send(school, now, {
    to: account.email,
    subject: "Please confirm your e-mail address",
    text: `Hello ${account.name}, one tap and your address is confirmed.`,
    link: `{{WEB_URL}}/confirmations/${newKey(school, account)}`,
  });

export const sendCode = (school: School, account: Account, code: string, now: number) =>
  send(school, now, { to: account.email, subject: "Your code", text: `Your code is ${code}.` });

/**
 * The link carries both the account id and the key, since setting the password requires that they
 * belong together.
 */
export const sendPasswordReset = (school: School, account: Account, now: number) =>
  send(school, now, {
    to: account.email,
    subject: "Choose a new password",
    text: `Hello ${account.name}, this link lets you choose a new password. If you did not ask for it, ignore it.`,
    link: `{{WEB_URL}}/passwords/${account.id}/edit?reset_password_token=${newKey(school, account)}`,
  });
