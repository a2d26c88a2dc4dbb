/*
 * Lists, adds, changes and removes course reviews, all kept in `school.courses.reviews`. Each
 * handler sends reviews through `toAnswer`, except removal, which sends a message. Adding and
 * changing share `written`, so both put a review back to unapproved.
 */
import { json, refuse } from "../kernel/reply";
import { type Call, forAll, forLearners, type LearnerCall } from "../kernel/routes";
import type { Review } from "./data";

/**
 * Moves the flat `name` of a stored review into the nested `user` object of the answer.
 */
const toAnswer = ({ name, ...review }: Review) => ({
  ...review,
  user: { name, profile_photo_file_name: null },
});

/**
 * Counts reviews for each half star from 0.5 to 5.0. `toFixed(1)` gives keys such as "1.0", which
 * keep their order in the object, whereas a key "1" would move to the front.
 */
const sharesOf = (reviews: Review[]) =>
  Object.fromEntries(
    Array.from({ length: 10 }, (_, index) => (index + 1) / 2).map((stars) => [
      stars.toFixed(1),
      reviews.filter(({ rating }) => rating === stars).length,
    ]),
  );

/** New reviews need the school's approval. Until then only their author sees them. */
function list({ school, learner, query }: Call) {
  const course = Number(query.get("course_id") ?? 0);
  const page = Number(query.get("page") ?? query.get("page_number") ?? 1);
  const size = Number(query.get("per_page") ?? 10);
  const all = school.courses.reviews.filter((review) => review.course_id === course);
  const shown = all.filter(({ approve_status }) => approve_status);
  // Searches all reviews, not just the approved ones, so that authors find their own pending
  // review.
  const own = all.find((review) => review.user_id === learner?.id);
  // Page 2 with 10 per page is `slice(10, 20)`. The ratings and totals cover every approved
  // review, not only this page: 12 reviews make 2 pages.
  return json({
    reviews: shown.slice((page - 1) * size, page * size).map(toAnswer),
    my_review: own ? toAnswer(own) : null,
    ratings: sharesOf(shown),
    summary: {
      page_number: page,
      total_matched_pages: Math.ceil(shown.length / size),
      total_matched_records: shown.length,
    },
  });
}

/**
 * The date and approval are set anew on each call, so an edited review disappears from the public
 * list again.
 */
const written = ({ body, now }: LearnerCall) => ({
  comment: String(body.comment ?? ""),
  rating: Number(body.rating),
  created_at: new Date(now).toISOString(),
  approve_status: 0 as const,
});

function add(call: LearnerCall) {
  const { school, learner, body } = call;
  const review: Review = {
    ...written(call),
    id: school.courses.nextReview++,
    course_id: Number(body.course_id),
    user_id: learner.id,
    name: learner.name,
  };
  // A learner can have only one review of a course, so the new review replaces an earlier one.
  const isOwn = (one: Review) => one.user_id === learner.id && one.course_id === review.course_id;
  school.courses.reviews = [...school.courses.reviews.filter((one) => !isOwn(one)), review];
  return json(toAnswer(review));
}

/**
 * Matching the author as well means that somebody else's review is answered like a missing one.
 */
const findOwn = ({ school, learner, params }: LearnerCall) =>
  school.courses.reviews.find(({ id, user_id }) => id === Number(params.id) && user_id === learner.id);

function change(call: LearnerCall) {
  const review = findOwn(call);
  if (!review) return refuse(404, "There is no such review.");
  // Changes the stored object in place, so its id, course and author stay as they were.
  return json(toAnswer(Object.assign(review, written(call))));
}

function remove(call: LearnerCall) {
  const review = findOwn(call);
  if (!review) return refuse(404, "There is no such review.");
  call.school.courses.reviews.splice(call.school.courses.reviews.indexOf(review), 1);
  return json({ message: "Deleted" });
}

export const reviewRoutes = [
  forAll("GET", "/learner/v6/reviews", list),
  forLearners("POST", "/learner/v6/reviews", add),
  forLearners("PATCH", "/learner/v6/reviews/:id", change),
  forLearners("DELETE", "/learner/v6/reviews/:id", remove),
];
