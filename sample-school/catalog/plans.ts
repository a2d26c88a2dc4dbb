/*
 * Builds the price plans that a product offers. Small builders complete a plan from a few values,
 * and a table keyed by product id holds the plans that are written by hand. `plansOf` takes the
 * table entry if there is one and otherwise derives a single default plan from the product's
 * price. Dates are counted from the server's start, so offers keep their distance from it on each
 * run.
 */
import type { Product } from "./data";

/** A price plan as the API returns it. */
export interface Plan {
  id: number;
  title: string;
  pricing_type: "otp" | "free" | "instalment" | "lto";
  price: number;
  /** The price after the discount; 0 if there is no discount. */
  discount_price: number;
  /** Access time in days. */
  validity: number | null;
  validity_type: "relative" | "fixed";
  end_date: string | null;
  instalment_count?: number;
  instalment_price?: number;
  /** Days between two instalments. */
  recurring_duration?: number;
  is_default_plan: boolean;
  short_description: string | null;
  long_description: string | null;
  offer_start_date: string | null;
  offer_end_date: string | null;
  allow_re_enroll: boolean;
  is_triall: boolean;
}

const day = 24 * 3_600_000;

/**
 * `known` is spread last, so its values win over the defaults, even null: a fixed plan passes
 * `validity: null` to replace the 365 days.
 */
const plan = (id: number, price: number, known: Partial<Plan> = {}): Plan => ({
  id,
  title: "Full access",
  pricing_type: "otp",
  price,
  discount_price: 0,
  validity: 365,
  validity_type: "relative",
  end_date: null,
  is_default_plan: false,
  short_description: null,
  long_description: null,
  offer_start_date: null,
  offer_end_date: null,
  allow_re_enroll: false,
  is_triall: false,
  ...known,
});

const usual = { is_default_plan: true };

/**
 * The price is the sum of the payments: 4 payments of 650 give 2600. Plans 503, 100302 and 100402
 * are named by id in holds.ts, so those ids must stay in step.
 */
const instalments = (id: number, count: number, each: number, title = "Step by step") =>
  plan(id, count * each, {
    title,
    pricing_type: "instalment",
    instalment_count: count,
    instalment_price: each,
    recurring_duration: 30,
    short_description: `${count} payments, a month apart`,
  });

const free = (id: number) =>
  plan(id, 0, {
    title: "Look around",
    pricing_type: "free",
    validity: 7,
    short_description: "A week to try",
  });

/**
 * Price plans of products that have several plans or an unusual plan. `at` converts days from the server's start to a
 * date.
 */
const written: Record<number, (at: (days: number) => string) => Plan[]> = {
  1002: (at) => [
    instalments(503, 4, 650),
    plan(501, 2400, { ...usual, discount_price: 1920 }),
    plan(502, 2100, { title: "Until summer", validity: null, validity_type: "fixed", end_date: at(120) }),
  ],
  1003: () => [plan(100_301, 3600, usual), instalments(100_302, 3, 1250)],
  1004: () => [plan(100_401, 2900, usual), instalments(100_402, 3, 1000)],
  1008: () => [plan(100_801, 9000, { ...usual, discount_price: 9000 })],
  // The default plan comes third here, so a reader has to search for `is_default_plan` instead of
  // taking the first plan.
  1011: (at) => [
    free(101_101),
    instalments(101_102, 3, 800),
    plan(101_103, 2400, { ...usual, discount_price: 1999 }),
    plan(101_104, 2400, {
      title: "This week only",
      pricing_type: "lto",
      discount_price: 1700,
      offer_start_date: at(-2),
      offer_end_date: at(3),
    }),
    plan(101_105, 2200, { title: "Until autumn", validity: null, validity_type: "fixed", end_date: at(200) }),
  ],
  // No plan is the default, so the catalog falls back to the product's own price and leaves the
  // product out of the default price list.
  1012: () => [plan(101_201, 1200)],
  1014: (at) => [
    plan(101_401, 500, { ...usual, discount_price: 350, offer_start_date: at(-5), offer_end_date: at(2) }),
  ],
  4002: () => [
    plan(400_201, 3900, usual),
    free(400_202),
    instalments(400_203, 3, 1400),
    plan(400_204, 6900, { title: "Two years", validity: 730 }),
  ],
  601: () => [
    plan(60_101, 9000, { ...usual, discount_price: 7500 }),
    plan(60_102, 900, { title: "A month", validity: 30 }),
  ],
  604: (at) => [
    plan(60_401, 6000, usual),
    plan(60_402, 1800, { title: "A season", validity: 90, discount_price: 1500 }),
    plan(60_403, 3100, { title: "Until summer", validity: null, validity_type: "fixed", end_date: at(120) }),
  ],
  // The empty list counts as an entry: it stops `freePlanOf` from making a free plan for this
  // product, whose price is 0.
  606: () => [],
};

export function plansOf({ id, price }: Product, startedAt: number): Plan[] {
  const at = (days: number) => new Date(startedAt + days * day).toISOString();
  // Without an entry, product 1005 with price 1900 gets plan 100501 as its default, and a free
  // product gets no plan. An empty entry is not nullish, so it is returned as it is.
  return written[id]?.(at) ?? (price ? [plan(id * 100 + 1, price, usual)] : []);
}

/** The price plan that renews expired access. */
export const renewalOf = ({ id }: Product) =>
  id === 1006 ? plan(100_602, 900, { title: "Another year", allow_re_enroll: true }) : null;

/** The checkout needs a price plan for free products, too, but `plansOf` returns none for them. */
export const freePlanOf = ({ id, price }: Product) =>
  price || written[id] ? undefined : plan(id * 100 + 1, 0, { ...usual, pricing_type: "free" });
