/*
 * Builds the answer that a client receives after signing in or up. It joins the account's data, a
 * few settings of the school and a newly issued token, so each call creates another valid session.
 * Nested values such as the profile are sent as JSON text inside the JSON answer.
 */
import { json } from "../kernel/reply";
import type { Call } from "../kernel/routes";
import type { Account } from "./data";
import { issueToken } from "./tokens";

/** The settings of the school that the request names, or of the main school if it names none. */
export function settingsOf({ school, query, body }: Call): Record<string, unknown> {
  const { configurations } = school;
  // The query comes before the body. If neither names a school, Number(undefined) is NaN, which
  // matches no configuration here, and school 7 is used.
  const id = Number(query.get("school_id") ?? body.school_id);
  return (configurations.get(id) ?? configurations.get(7))?.school_config ?? {};
}

const verification = (account: Account) => ({
  is_email_confirmed: account.emailConfirmed,
  is_mob_verified: account.mobileVerified,
  email_verification_type: account.emailCheck,
  otp_region: account.isAbroad ? "international" : null,
});

/**
 * Empty strings in dob and pan become null because of the || operator.
 */
const extras = (account: Account) => ({
  wmark_status: account.watermark.status,
  wmark_msg: account.watermark.message,
  is_affiliate: account.isAffiliate,
  consent_details: account.consent,
  is_newsletter_subscribed: account.getsMails,
  dob: account.dob || null,
  pan: account.pan || null,
  preferred_language_id: 1,
  user_type: account.userType,
});

/** The response to every successful sign-in. `more` contains fields of a particular sign-in method. */
export function signInAnswer(call: Call, account: Account, more: object = {}) {
  // Both values are undefined if no configuration was found. In the answer below, `more` is spread
  // last so that it can replace a default: signUp passes is_new_signup as true, which overrides
  // the false before it.
  const { school_id, profile_builder_config } = settingsOf(call);
  return json({
    id: account.id,
    school_id,
    token: issueToken(call.school.accounts, account, call.now),
    url_token: `uploads-${account.id}`,
    name: account.name,
    email: account.email,
    username: account.username,
    mobile: account.mobile,
    profile_photo: account.photo,
    ...verification(account),
    profile_builder_config: JSON.stringify(profile_builder_config),
    profile: JSON.stringify({ status: account.profileFilled }),
    segment: account.segment?.id ?? null,
    segment_path: account.segment?.path ?? "",
    ...extras(account),
    is_new_signup: false,
    default_courses_enrolled: false,
    is_already_enrolled_to_product: false,
    ...more,
  });
}
