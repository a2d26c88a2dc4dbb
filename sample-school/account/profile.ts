/*
 * Lets learners change their own account through a single route. A body with a password key
 * changes the password; any other body updates the profile. Both write straight to the learner's
 * account.
 */
import { json, refuse } from "../kernel/reply";
import { type Body, forLearners, type LearnerCall } from "../kernel/routes";
import type { Account } from "./data";

/**
 * Turns null and undefined into an empty string, which is how null deletes a value.
 */
const text = (value: unknown) => String(value ?? "");

function changePassword(learner: Account, body: Body) {
  // A 401 would tell the app that the session has expired.
  if (body.current_password !== learner.password) return refuse(422, "Your current password is not right.");
  if (text(body.password).length < 8) return refuse(422, "The new password is too short.");
  if (body.password !== body.password_confirmation) return refuse(422, "The passwords differ.");
  // Reached only after all checks have passed, so a refused request leaves the old password in
  // place.
  learner.password = text(body.password);
  return json({ message: "Your password has been changed." });
}

/** Converts "Tue Mar 04 1997" to "1997-03-04". */
function dayOf(dob: unknown): string {
  // Without "UTC" the text would mean local midnight, and east of Greenwich the result would be
  // the day before: 1997-03-03 instead of 1997-03-04.
  const day = new Date(`${text(dob)} UTC`);
  // Text that can't be read as a date is kept as it is, so an empty one stays empty.
  return Number.isNaN(day.getTime()) ? text(dob) : day.toISOString().slice(0, 10);
}

/** Updates only the fields that the request contains; null deletes a value. */
function changeProfile(learner: Account, body: Body) {
  if ("name" in body) learner.name = text(body.name);
  if ("mobile" in body) learner.mobile = text(body.mobile);
  if ("profile_photo" in body) learner.photo = text(body.profile_photo);
  if ("pan" in body) learner.pan = text(body.pan);
  if ("dob" in body) learner.dob = dayOf(body.dob);
  if ("is_newsletter_subscribed" in body) learner.getsMails = Boolean(body.is_newsletter_subscribed);
  return json({
    name: learner.name,
    mobile: learner.mobile,
    profile_photo: learner.photo,
    is_newsletter_subscribed: learner.getsMails,
    dob: learner.dob || null,
    pan: learner.pan || null,
  });
}

function changeAccount({ learner, params, body }: LearnerCall) {
  if (Number(params.id) !== learner.id) return refuse(403, "You can change only your own account.");
  return "password" in body ? changePassword(learner, body) : changeProfile(learner, body);
}

export const ownProfileRoutes = [forLearners("PATCH", "/learner/v4/users/:id", changeAccount)];
