/*
 * Sends one-time codes and exchanges a correct one for a new session token. Phone codes are stored
 * in school.accounts.codes with their learner and a send count, and a later request finds them by
 * id. E-mail codes aren't stored, because the code is the same for everyone. One request creates a
 * code; the other resends or confirms it.
 */
import { json, refuse } from "../kernel/reply";
import type { LearnerCall } from "../kernel/routes";
import { demoCode, type OneTimeCode } from "./data";
import { sendCode } from "./mails";
import { issueToken } from "./tokens";

/** The same code is sent at most this many times. Then the learner is asked to sign in again. */
const mostCodes = 4;
/**
 * The mere presence of this key in the body selects the e-mail way, whatever its value.
 */
const firstForEmail = "email";

/**
 * A call is offered from the second sending on, but not once the code has been sent by call.
 */
const sent = (code: OneTimeCode) =>
  json({
    otp: {
      id: code.id,
      send_count: code.sendCount,
      sent_type: code.isCall ? "on_call" : "text",
      retry_on_call: code.sendCount > 1 && !code.isCall,
    },
  });

function mailCode(call: LearnerCall) {
  sendCode(call.school, call.learner, demoCode, call.now);
  return json({ otp: { id: call.learner.id, send_count: 1, sent_type: "text", retry_on_call: false } });
}

export function requestCode(call: LearnerCall) {
  const { body, learner, school } = call;
  if (firstForEmail in body) return mailCode(call);
  const mobile = String(body.mobile ?? "").replace(/[\s-]/g, "");
  if (!/^\+?\d{8,15}$/.test(mobile)) return refuse(422, "Please enter a valid mobile number.");
  const { codes } = school.accounts;
  // Ids follow the length of the list, 9001 and then 9002, so codes must never be removed or an id
  // would repeat.
  const code = { id: 9001 + codes.length, account: learner.id, mobile, sendCount: 1, isCall: false };
  codes.push(code);
  return sent(code);
}

const ownCode = ({ school, learner, params }: LearnerCall) =>
  school.accounts.codes.find((code) => code.id === Number(params.id) && code.account === learner.id);

function resend(call: LearnerCall) {
  if (call.body.is_email_verification) return mailCode(call);
  const code = ownCode(call);
  if (!code) return refuse(404, "Please ask for a new code.");
  // The first request counts as 1, so three resends are possible and the fourth is refused.
  if (code.sendCount >= mostCodes)
    return refuse(422, "You have asked for too many codes. Please sign in again.");
  code.sendCount += 1;
  code.isCall = Boolean(call.body.on_call);
  return sent(code);
}

function confirm(call: LearnerCall): boolean {
  const { learner, body } = call;
  if (body.is_email_verification) {
    learner.emailConfirmed = true;
    return true;
  }
  const code = ownCode(call);
  if (!code) return false;
  // The number comes from the stored code, not from this request, so the learner confirms the
  // number that was asked for.
  Object.assign(learner, { mobile: code.mobile, mobileVerified: true });
  return true;
}

/**
 * One endpoint for two purposes: a body with `resend` requests a new code, any other body submits the code that the
 * learner has received.
 */
export function checkCode(call: LearnerCall) {
  if (call.body.resend) return resend(call);
  if (String(call.body.code ?? "") !== demoCode) {
    return refuse(422, "That code is not right. Please check it and try again.");
  }
  if (!confirm(call)) return refuse(404, "Please ask for a new code.");
  // The token must be issued after the confirmation, because it carries what is still open.
  return json({ jwt: issueToken(call.school.accounts, call.learner, call.now) });
}
