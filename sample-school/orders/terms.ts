/*
 * Decides what an order costs and on which conditions a product is sold. The ids of a request lead
 * through productOf and planFor to a plan; judgeCoupon turns a code into a discount or a refusal,
 * and priceOf combines discount, credits and tax into the amount. Gateway, address form and gift
 * status come from a table keyed by product id and don't affect priceOf. A caller that must reject
 * a bad coupon has to ask judgeCoupon itself.
 */
import type { Product } from "../catalog/data";
import { freePlanOf, type Plan, plansOf } from "../catalog/plans";
import type { School } from "../school";

/** The API's codes for payment gateways. */
export const gateway = {
  stripe: 1,
  form: 21,
  website: 22,
  razorpay: 25,
  hdfc: 26,
  cashfree: 28,
  easebuzz: 29,
};
/** The API's codes for the addresses that the buyer has to enter. */
const addresses = { none: 0, billing: 1, gst: 2, shipping: 3, both: 4 };

interface Terms {
  gateway: number;
  /** The payment gateway of the order, if it differs from the one in the order summary. */
  orderGateway?: number;
  address?: keyof typeof addresses;
  asksIdentity?: boolean;
  asksConsent?: boolean;
  /** The server returns a free order, although the product has a price. */
  isGift?: boolean;
}

const terms: Record<number, Terms> = {
  1008: { gateway: gateway.cashfree, address: "both", asksIdentity: true },
  4002: { gateway: gateway.easebuzz, address: "gst" },
  1016: { gateway: gateway.razorpay, address: "gst" },
  1702: { gateway: gateway.website },
  3002: { gateway: gateway.razorpay, orderGateway: gateway.form },
  1102: { gateway: gateway.hdfc },
  2004: { gateway: gateway.stripe },
  1302: { gateway: gateway.razorpay, asksConsent: true },
  1402: { gateway: gateway.razorpay, isGift: true },
};

/**
 * Products without an entry use razorpay, ask for no address and have none of the special flags.
 */
export const termsOf = ({ id }: Product): Terms => terms[id] ?? { gateway: gateway.razorpay };
export const addressConfigOf = (product: Product) => addresses[termsOf(product).address ?? "none"];

interface Coupon {
  /** The discount in percent of the selling price. */
  percent: number;
  refusal?: [reason: string, message: string];
}

const coupons: Record<string, Coupon> = {
  SPRING10: { percent: 10 },
  FREE100: { percent: 100 },
  OLDLEAF: { percent: 20, refusal: ["EXPIRED COUPON", "This coupon has expired."] },
  USEDUP: { percent: 20, refusal: ["LIMIT EXCEEDED", "All of these coupons have been used."] },
  BIGSHELF: { percent: 20, refusal: ["MIN PURCHASE", "This coupon needs a purchase of 5000 or more."] },
  NOTHING0: { percent: 0 },
};

/**
 * Compared with the selling price before coupon, credits and tax. The BIGSHELF message repeats
 * this number, so both must change together.
 */
const minimum = 5000;
const unknown: [string, string] = ["INVALID COUPON", "There is no such coupon."];

const cents = (amount: number) => Math.round(amount * 100) / 100;

/**
 * An instalment price counts even if it is 0, because of the ?? operator. A discount price of 0
 * means that there is no discount, and the full price applies.
 */
export const sellingPrice = (plan: Plan) => plan.instalment_price ?? (plan.discount_price || plan.price);

export function judgeCoupon(code: string, plan: Plan): { discount: number } | { refusal: [string, string] } {
  // hasOwn keeps a code such as "constructor" from finding a property that the object inherits.
  const coupon = Object.hasOwn(coupons, code) ? coupons[code] : undefined;
  if (!coupon) return { refusal: unknown };
  const price = sellingPrice(plan);
  // A large enough price lifts the refusal of BIGSHELF: at 5000 the discount is 1000, at 4999 the
  // refusal stands.
  const isLargeEnough = code === "BIGSHELF" && price >= minimum;
  if (coupon.refusal && !isLargeEnough) return { refusal: coupon.refusal };
  return { discount: cents((price * coupon.percent) / 100) };
}

const TAX = 0.18;

export const productOf = ({ catalog }: School, id: unknown) =>
  catalog.products.find((product) => product.id === Number(id));

/**
 * An absent or unknown id falls back to the default plan, then to the first plan, and to the free
 * plan if the product has no others.
 */
export const planFor = (school: School, product: Product, id: number): Plan | undefined => {
  const plans = plansOf(product, school.startedAt);
  return (
    plans.find((plan) => plan.id === id) ??
    plans.find((plan) => plan.is_default_plan) ??
    plans[0] ??
    freePlanOf(product)
  );
};

/** What a plan costs with a coupon and the learner's credits. */
export function priceOf(plan: Plan, code: string, credits: number) {
  const judged = code ? judgeCoupon(code, plan) : { discount: 0 };
  const coupon = "discount" in judged ? judged.discount : 0;
  // Credits can't push the price below 0. For a selling price of 1000 with SPRING10, 900 is left:
  // 1200 credits are cut to 900 and the amount is 0, while 200 credits leave 700, plus 126 tax,
  // which makes 826.
  const credit = Math.min(credits, sellingPrice(plan) - coupon);
  const net = sellingPrice(plan) - coupon - credit;
  const tax = cents(net * TAX);
  return {
    amount: cents(net + tax),
    invoice_data: {
      course_price: plan.instalment_price ?? plan.price,
      discount_price: plan.instalment_price ? 0 : plan.discount_price,
      coupon_discount: coupon,
      tax_amount: tax,
      wallet_credits_used: credit,
      wallet_amount: credit,
      validity: plan.validity,
      end_date: plan.end_date,
      pricing_id: plan.id,
      pricing_type: plan.pricing_type,
    },
  };
}
