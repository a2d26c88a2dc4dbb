/*
 * Connects the course addresses to their handlers and gathers the routes of lessons, completions,
 * certificates and reviews into one list. Most handlers here that concern a single product go
 * through `ofProduct`, which finds the product and refuses unknown ones, so they can rely on
 * having it. Enrolling and counting streaks change the school's state; enrolling does so through
 * `grant`.
 */
import type { Product } from "../catalog/data";
import { accessOf, grant, holdOf } from "../catalog/holds";
import { json, refuse } from "../kernel/reply";
import { type Call, forAll, forLearners, type LearnerCall } from "../kernel/routes";
import { certificateOf, certificateRoutes } from "./certificates";
import { completionRoutes } from "./completions";
import { questions } from "./data";
import { findProduct, lessonRoutes } from "./lessons";
import { bundlesAround } from "./members";
import { productAnswer } from "./productAnswer";
import { reviewRoutes } from "./reviews";
import { subscriptionAccess } from "./subscriptions";

/**
 * Builds a route handler from two functions: `idOf` reads the product's id from the call, and
 * `answer` produces the body, which is wrapped in `json` here. The type parameter lets an `answer`
 * that needs a signed-in learner ask for a `LearnerCall`.
 */
const ofProduct =
  <Asked extends Call>(idOf: (call: Asked) => unknown, answer: (call: Asked, product: Product) => unknown) =>
  (call: Asked) => {
    const product = findProduct(call.school, idOf(call));
    return product ? json(answer(call, product)) : refuse(404, "There is no such course.");
  };

const byPath = ({ params }: Call) => params.id;
const byQuery = ({ query }: Call) => query.get("course_id");

/**
 * Accepts several titles as a repeated `seo_title[]` parameter. Unknown titles are left out, and
 * only a request without a single match is refused. The results follow the catalog's order, not
 * the order of the request.
 */
function findIds({ school, query }: Call) {
  const titles = query.getAll("seo_title[]");
  const found = school.catalog.products.filter(({ seo_title }) => titles.includes(seo_title));
  if (!found.length) return refuse(404, "There is no such course.");
  return json(found.map(({ id, course_type, seo_title }) => ({ id, course_type, seo_title })));
}

/**
 * In milliseconds, like `now`: 604,800,000.
 */
const week = 7 * 24 * 3_600_000;

/** Enrolling gives permanent access to free courses, and a trial week for all others. */
function enrol({ school, learner, now }: LearnerCall, { id, course_type, price }: Product) {
  const own = { learner: learner.id, product: id };
  // A free course is granted on every request. For others an existing hold is left alone, so
  // enrolling again neither prolongs the trial week nor replaces a purchase.
  if (price === 0) grant(school, { ...own, as: "freePurchase", endsAt: null });
  else if (!holdOf(school, learner.id, id)) grant(school, { ...own, as: "enrolled", endsAt: now + week });
  return { course_type, course_id: id };
}

/**
 * A teacher without `social` gets the default `{}` and so the string "{}". If `social` is null,
 * the default does not apply and `social_links` is absent from the answer.
 */
const teachersOf = ({ school, settings }: Call, { teachers }: Product) =>
  school.catalog.teachers
    .filter(({ id }) => teachers.includes(id))
    .map(({ id, name, bio, photo, social = {}, facebook }) => ({
      id,
      name,
      bio,
      profile_photo_file_name: photo ?? `${settings.CDN_BASE_URL}/people/${id}.png`,
      fb_link: facebook ?? null,
      linkedin_link: null,
      twitter_link: null,
      mobile: null,
      email: null,
      ...(social && { social_links: JSON.stringify(social) }),
    }));

/** Frequently asked questions about a product. Product 1005 has none, to show how the app displays an empty list. */
const questionsAbout = ({ id }: Product) => (id === 1005 ? [] : questions);

/** Adds a day to the streak of study days. The app requests this when the learner has studied long enough. */
function countStreak({ school, learner, body }: LearnerCall) {
  const days = school.courses.streaks.get(learner.id) ?? 0;
  // Must come before the new count is stored, so that an unknown group leaves the streak as it is.
  if (!findProduct(school, body.batch_id)) return refuse(404, "There is no such group.");
  school.courses.streaks.set(learner.id, days + 1);
  return json({ current_streak: days + 1 });
}

export const courseRoutes = [
  forAll("GET", "/learner/v17/courses/course_ids", findIds),
  forLearners(
    "GET",
    "/learner/v17/courses/access_data/:id",
    ofProduct(byPath, ({ school, learner, query }: LearnerCall, product) => {
      // Without `bundle_id` this is `Number(null)`, which is 0, and access is then checked through
      // all bundles around the product. A named bundle restricts the check to that one.
      const named = Number(query.get("bundle_id"));
      const bundles = named ? [named] : bundlesAround(school, product).map(({ id }) => id);
      return accessOf(school, learner.id, product, ...bundles);
    }),
  ),
  forAll("GET", "/learner/v17/courses/:id", ofProduct(byPath, productAnswer)),
  forLearners("PATCH", "/learner/v17/courses/:id", ofProduct(byPath, enrol)),
  forLearners(
    "GET",
    "/learner/v11/subscriptions/fetch_access_details/:id",
    ofProduct(byPath, subscriptionAccess),
  ),
  forAll("GET", "/learner/v4/teachers", ofProduct(byQuery, teachersOf)),
  forAll(
    "GET",
    "/learner/v4/faqs",
    ofProduct(byQuery, (_, product) => questionsAbout(product)),
  ),
  forLearners("GET", "/learner/v8/certificates", ofProduct(byQuery, certificateOf)),
  forLearners("POST", "/learner/v1/batch/update_leaderboard", countStreak),
  ...lessonRoutes,
  ...completionRoutes,
  ...certificateRoutes,
  ...reviewRoutes,
];
