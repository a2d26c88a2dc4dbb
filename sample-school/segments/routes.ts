/*
 * Lists the segments and stores on the learner which one they chose.
 */
import { json, refuse } from "../kernel/reply";
import { type Call, forAll, forLearners, type LearnerCall } from "../kernel/routes";

const list = ({ school }: Call) =>
  json({ all_segments: school.segments.all, segment_order: school.segments.order });

function choose({ school, learner, params, body }: LearnerCall) {
  const id = Number(params.id);
  if (!school.segments.all.some((segment) => segment.id === id))
    return refuse(404, "This group no longer exists.");
  // Without a segment_path the id alone serves as path. Leaving a segment also needs an existing
  // id, since the check above comes first.
  learner.segment = body.remove_user_from_segment ? null : { id, path: String(body.segment_path ?? id) };
  return json({ message: "Saved" });
}

export const segmentRoutes = [
  forAll("GET", "/learner/v11/segment", list),
  forLearners("PATCH", "/learner/v11/segment/:id", choose),
];
