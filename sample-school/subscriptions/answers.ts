/*
 * Builds the response bodies for subscriptions. A call is first narrowed to the plans of one
 * school, and the master plan and tiers found there are then combined with either their prices or
 * what the learner holds.
 */
import type { Product } from "../catalog/data";
import { type Hold, holdOf } from "../catalog/holds";
import { productKind } from "../catalog/kinds";
import { plansOf } from "../catalog/plans";
import type { Call } from "../kernel/routes";

/**
 * Ids of the tiers that `plansAnswer` marks as most popular.
 */
const mostPopular = [604, 605];

const college = 8;

/** The subscriptions that the requesting school sells: one for everything (`master`), and smaller plans (`tiers`). */
export function soldPlans({ school, query }: Call) {
  // Every value except 8 leads to school 7, also a missing one, since `Number(null)` is 0.
  const own = Number(query.get("school_id")) === college ? college : 7;
  const products = school.catalog.products.filter((product) => product.school === own);
  return {
    master: products.find(({ course_type }) => course_type === productKind.subscription),
    tiers: products.filter(({ course_type }) => course_type === productKind.tier),
  };
}

/**
 * A time of 0 counts as no time and gives null, like null and undefined.
 */
const isoOf = (time?: number | null) => (time ? new Date(time).toISOString() : null);

/** When the learner's purchased access ends. Trials (`enrolled`) don't count as purchases. */
const boughtUntil = (hold?: Hold) => (hold && hold.as !== "enrolled" ? isoOf(hold.endsAt) : null);

/**
 * The result follows the order of the catalogue, not that of `members`, and ids without a product
 * drop out.
 */
const listed = ({ school }: Call, { members }: Product) =>
  school.catalog.products
    .filter(({ id }) => members.includes(id))
    .map(({ id, course_type }) => ({ id, course_type }));

const headOf = ({ id, title, seo_title, course_type, short_description, image_url }: Product) => ({
  id,
  title,
  course_type,
  image_url,
  is_reviews_enabled: false,
  seo_title,
  seo_page_title: title,
  seo_description: short_description,
  short_description,
  description: `<p>${title}: come as often as you like.</p><p>Clay,&nbsp;film and strings are included.</p>`,
  end_date: null,
});

/** The prices by plan id. Plans without a price have no entry. */
export function pricesAnswer({ school }: Call, master: Product, tiers: Product[]) {
  // Makes pairs of plan id and prices. Pairs with an empty price list are filtered out below,
  // before they become an object.
  const priced = [master, ...tiers].map((plan) => [plan.id, plansOf(plan, school.startedAt)] as const);
  return {
    subscription: headOf(master),
    variable_pricings: Object.fromEntries(priced.filter(([, plans]) => plans.length)),
  };
}

/**
 * Visitors get an answer as well, so the learner's id can be undefined. `user_course_detail` has
 * one entry for a hold and is empty otherwise. A trial with an end date fills `exam_date` but
 * leaves `bought_on` null, because `boughtUntil` ignores trials.
 */
export function plansAnswer(call: Call, master: Product, tiers: Product[]) {
  const { school, learner } = call;
  const hold = holdOf(school, learner?.id, master.id);
  return {
    subscription: {
      ...headOf(master),
      no_of_faqs: 3,
      user_course_detail: hold
        ? [{ exam_date: isoOf(hold.endsAt), bought_on: boughtUntil(hold) && isoOf(school.startedAt) }]
        : [],
    },
    tiers: tiers.map((tier) => ({
      ...headOf(tier),
      most_popular: mostPopular.includes(tier.id),
      end_or_expiry_date: boughtUntil(holdOf(school, learner?.id, tier.id)),
      courses: listed(call, tier),
    })),
    subscription_courses: listed(call, master),
    in_app_purchases: [],
    amount_details: { invoice_data: { tier_discount: 0 } },
  };
}
