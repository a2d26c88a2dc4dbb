/*
 * Sends learners their profile questions and saves what they answer or that they skip. Name and
 * mobile number live on the account, all other answers in learner.answers under the question's id.
 * keep makes that split with roleOf, and builder reads both places back. Both saving routes hand
 * over to skip when the body asks for it, and answers in the same body are then ignored.
 */
import type { Account } from "../account/data";
import { settingsOf } from "../account/signInAnswer";
import { json, refuse } from "../kernel/reply";
import { type Body, forLearners, type LearnerCall } from "../kernel/routes";
import { isDate, questions, role, roleOf } from "./data";

interface Answer {
  id: number;
  value?: string | number | null;
}

/**
 * Object.entries gives ids as strings, hence Number. A text answer fills str_value, a number or a
 * converted date int_value, and the other one is null.
 */
const stored = ([id, value]: [string, string | number | null]) => ({
  profile_attribute_id: Number(id),
  str_value: typeof value === "string" ? value : null,
  int_value: typeof value === "number" ? value : null,
});

const account = ({ name, email, mobile, skipCount }: Account) => ({
  name,
  email,
  mobile,
  skip_count: skipCount,
});

function builder(call: LearnerCall) {
  const answers = Object.entries(call.learner.answers).filter(([, value]) => value !== null);
  return json({
    profile_builder_config: JSON.stringify(settingsOf(call).profile_builder_config),
    user_data: account(call.learner),
    profile_attributes: questions,
    user_attributes: answers.map(stored),
  });
}

/** Converts the answer to a profile question to the stored format. Dates are stored as seconds since 1970. */
function toStore(id: number, value: string | number): string | number | null {
  if (!isDate(id)) return value;
  // 1970-01-02 parses to 86400000 milliseconds and is stored as 86400. Text that is no date gives
  // null, and builder leaves null answers out.
  const time = Date.parse(String(value));
  return Number.isNaN(time) ? null : time / 1000;
}

function keep(learner: Account, { id, value }: Answer) {
  // A null name keeps the old one, whereas a null mobile number clears it.
  if (roleOf(id) === role.name) learner.name = String(value ?? learner.name);
  else if (roleOf(id) === role.mobile) learner.mobile = String(value ?? "");
  else learner.answers[Number(id)] = value === null || value === undefined ? null : toStore(id, value);
}

function skip(call: LearnerCall) {
  const { max_skip_count } = settingsOf(call).profile_builder_config as { max_skip_count: number };
  // With a limit of 3, skips at counts 0, 1 and 2 pass and the fourth is refused.
  if (call.learner.skipCount >= max_skip_count) return refuse(422, "Please fill in your profile to go on.");
  call.learner.skipCount += 1;
  return json({ user_data: account(call.learner) });
}

function save(call: LearnerCall) {
  const { learner, params, body } = call;
  if (Number(params.id) !== learner.id) return refuse(403, "You can change only your own profile.");
  if (body.skip) return skip(call);
  for (const answer of (body.profile_data ?? []) as Answer[]) keep(learner, answer);
  learner.profileFilled = true;
  return json({ user_data: account(learner) });
}

function saveOnSignUp(call: LearnerCall) {
  if (call.body.skip) return skip(call);
  const { name, mobile } = (call.body.user ?? {}) as Body;
  // Missing or empty values leave the account as it is.
  if (name) call.learner.name = String(name);
  if (mobile) call.learner.mobile = String(mobile);
  call.learner.profileFilled = true;
  return json({ values: { mobile: call.learner.mobile }, user_data: account(call.learner) });
}

export const profileRoutes = [
  forLearners("GET", "/learner/v8/profile_attributes", builder),
  forLearners("PUT", "/learner/v8/profile_attributes/:id", save),
  forLearners("POST", "/learner/v4/profile", saveOnSignUp),
];
