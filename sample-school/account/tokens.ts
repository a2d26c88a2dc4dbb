import { createHmac, randomUUID, timingSafeEqual } from "node:crypto";
import type { Account, Accounts } from "./data";

/** The default key never changes, so learners stay signed in when the server restarts. */
const signingKey = process.env.SAMPLE_SCHOOL_KEY ?? "sample school on this machine";
const lifetime = 30 * 24 * 3600 * 1000;

export interface Claims {
  sub: number;
  /**
   * What keeps the learner from using the school, as binary digits: 1 for an e-mail address that isn't
   * verified, 10 for a mobile number that isn't verified, and 1000 for a locked school.
   */
  lok: string;
  iat: number;
  exp: number;
  jti: string;
}

const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString("base64url");
const sign = (text: string) => createHmac("sha256", signingKey).update(text).digest("base64url");

const mustVerifyEmail = 1;
const mustVerifyMobile = 2;
const schoolLocked = 8;

const lock = (accounts: Accounts, account: Account) =>
  (account.emailConfirmed ? 0 : mustVerifyEmail) |
  (account.mobileNeeded && !account.mobileVerified ? mustVerifyMobile : 0) |
  (accounts.isSchoolLocked || account.isLockedOut ? schoolLocked : 0);

export function issueToken(accounts: Accounts, account: Account, now: number): string {
  const claims: Claims = {
    sub: account.id,
    lok: lock(accounts, account).toString(2),
    iat: now,
    exp: now + lifetime,
    jti: randomUUID(),
  };
  const text = `${encode({ alg: "HS256", typ: "JWT" })}.${encode(claims)}`;
  return `${text}.${sign(text)}`;
}

function isSigned(text: string, signature: string): boolean {
  const wanted = Buffer.from(sign(text));
  const given = Buffer.from(signature);
  return wanted.length === given.length && timingSafeEqual(wanted, given);
}

export function readToken(accounts: Accounts, token: string, now: number): Claims | undefined {
  const [header, payload, signature, ...more] = token.split(".");
  if (!signature || more.length > 0 || !isSigned(`${header}.${payload}`, signature)) return undefined;
  const claims = JSON.parse(Buffer.from(payload, "base64url").toString()) as Claims;
  const isGood =
    claims.exp > now && claims.iat > accounts.refusedUntil && !accounts.signedOut.has(claims.jti);
  return isGood ? claims : undefined;
}
