/*
 * Serves in-app messages and records devices, with its state in school.notifications. Listing
 * returns the full message list and counts those newer than the learner's last look. For a batch,
 * that time comes from lastLooks, which the PATCH handler fills under learner id and resource id;
 * for general messages, the request itself carries it.
 */
import { json } from "../kernel/reply";
import { type Call, forLearners, type LearnerCall, open } from "../kernel/routes";

const ofBatch = "1";

/** The app sends times as "2026-03-01 18:30:00", meant as UTC. */
const readTime = (text: unknown) => Date.parse(`${String(text ?? "").replace(" ", "T")}Z`) || 0;

function list({ school, learner, query }: LearnerCall) {
  const { general, batches, lastLooks } = school.notifications;
  const batch = query.get("resource_id");
  const isBatch = query.get("resource_type") === ofBatch;
  const messages = isBatch ? (batches.get(Number(batch)) ?? []) : general;
  const lastLook = isBatch
    ? (lastLooks.get(`${learner.id}/${batch}`) ?? 0)
    : readTime(query.get("last_general_access_time"));
  // A missing or unreadable last look is 0, so messages dated after 1970 count as new. One created
  // exactly at the last look doesn't.
  const latest = messages.filter((message) => Date.parse(message.created_at) > lastLook);
  return json({ messages, latest_count: latest.length });
}

function look({ school, learner, body }: LearnerCall) {
  school.notifications.lastLooks.set(`${learner.id}/${body.resource_id}`, readTime(body.last_access_time));
  return json({ message: "Saved" });
}

function register({ school, body }: Call) {
  school.notifications.devices.push(body);
  return json({ message: "Registered" });
}

export const notificationRoutes = [
  forLearners("GET", "/learner/v2/in_app_notifications", list),
  forLearners("PATCH", "/learner/v1/in_app_notifications/update_access_time", look),
  forLearners("POST", "/learner/v4/pushes", register),
  open("api", "POST", "/learner/v4/app_install", register),
];
