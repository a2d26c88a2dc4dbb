/*
 * Answers where the viewer is, which app versions apply and how a learner rated the app, all from
 * `school.session`. Both rating POST routes share one handler, which replaces the learner's single
 * entry, and the GET route returns that entry.
 */
import { json } from "../kernel/reply";
import { type Call, forAll, forLearners, type LearnerCall } from "../kernel/routes";

const visitor = 4;

const whereAndWho = ({ school, learner }: Call) =>
  json({
    location_properties: school.session.place,
    user_properties: { enrollment_status: learner?.enrolment ?? visitor },
  });

const versions = ({ school }: Call) => json({ ...school.session.versions, app_config: "{}" });

/**
 * Its id of 0 tells `rate` that there is no earlier review.
 */
const unrated = { id: 0, updated_at: "", ask_later_count: 0, review_state: 0 };

const rating = ({ school, learner }: LearnerCall) => json(school.session.ratings.get(learner.id) ?? unrated);

function rate({ school, learner, body, now }: LearnerCall) {
  const before = school.session.ratings.get(learner.id) ?? unrated;
  // A second rating keeps its id. New ones count up from 500 with the size of the map: 500, then
  // 501. A missing or non-numeric state becomes 0.
  const review = {
    id: before.id || 500 + school.session.ratings.size,
    updated_at: new Date(now).toISOString(),
    ask_later_count: before.ask_later_count,
    review_state: Number(body.review_state) || 0,
  };
  school.session.ratings.set(learner.id, review);
  return json({ review });
}

export const sessionRoutes = [
  forAll("GET", "/learner/v1/user_properties/fetch_properties", whereAndWho, ["session", "api"]),
  forAll("GET", "/learner/v8/app_versions/:school", versions),
  forLearners("GET", "/learner/v4/appstore_reviews", rating),
  forLearners("POST", "/learner/v4/appstore_reviews", rate),
  forLearners("POST", "/learner/v4/appstore_reviews/update_review", rate),
];
