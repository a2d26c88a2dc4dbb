/*
 * Keeps the list of completed lessons per learner and answers requests to read, extend and shorten
 * it. The handlers replace the stored array instead of changing it, and `completedBy` gives an
 * empty list to a learner without an entry.
 */
import { json, refuse } from "../kernel/reply";
import { forLearners, type LearnerCall } from "../kernel/routes";
import type { School } from "../school";
import { findLesson } from "./lessons";

/**
 * An unknown lesson gives undefined, which `list` drops and `complete` turns into a 404.
 */
function placeOf(school: School, lessonId: number) {
  const found = findLesson(school, lessonId);
  return found && { course_id: found.product.id, lesson_id: lessonId, section_id: found.lesson.section_id };
}

export const completedBy = ({ school, learner }: LearnerCall) =>
  school.courses.completed.get(learner.id) ?? [];

const list = (call: LearnerCall) =>
  json({ stats: completedBy(call).flatMap((id) => placeOf(call.school, id) ?? []) });

function complete(call: LearnerCall) {
  const lessonId = Number(call.body.lesson_id);
  const place = placeOf(call.school, lessonId);
  if (!place) return refuse(404, "There is no such lesson.");
  // Completing a lesson again moves it to the end: [1, 2] with 1 becomes [2, 1].
  const others = completedBy(call).filter((id) => id !== lessonId);
  call.school.courses.completed.set(call.learner.id, [...others, lessonId]);
  return json(place);
}

function reopen(call: LearnerCall) {
  const left = completedBy(call).filter((id) => id !== Number(call.params.id));
  call.school.courses.completed.set(call.learner.id, left);
  return json({ message: "Reopened" });
}

export const completionRoutes = [
  forLearners("GET", "/learner/v4/stats", list),
  forLearners("POST", "/learner/v4/stats", complete),
  forLearners("DELETE", "/learner/v4/stats/:id", reopen),
];
