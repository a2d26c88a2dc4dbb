/*
 * Runs the checkout: it prices a plan, checks a coupon, takes an order and verifies its payment.
 * Amounts are worked out here from product, plan, coupon and credits; the client doesn't send
 * them. An order that costs nothing is delivered as soon as it is taken, while one with a price
 * waits in school.orders until a verification request finds it paid. The scenes at the end set
 * switches in school.orders that change how later orders and verifications are answered.
 */
import { type Account, addAccount, findByEmail, isStaff } from "../account/data";
import { creditsOf } from "../account/wallets";
import { holdOf, isRunning } from "../catalog/holds";
import { plansOf } from "../catalog/plans";
import { summaryOf } from "../courses/members";
import { json, refuse } from "../kernel/reply";
import { type Call, forAll } from "../kernel/routes";
import type { Scene } from "../kernel/scenes";
import { createOrder, deliver, findOrder, type Order, receiptNumber } from "./orders";
import { addressConfigOf, gateway, judgeCoupon, planFor, priceOf, productOf, termsOf } from "./terms";

const INR = 2;

const missing = () => refuse(404, "This product is not for sale.");

/**
 * Limits the credits asked for to the range from 0 to the wallet's balance, and reads text that is
 * no number as 0. With a balance of 120, a wish for 500 gives 120 and -5 gives 0. priceOf may
 * lower the result further, to what is left to pay.
 */
const creditsFor = ({ school, learner }: Call, wanted: unknown) =>
  Math.max(0, Math.min(Number(wanted ?? 0) || 0, creditsOf(school, learner?.id)));

/** Order summary for the checkout: the price of a plan, less the coupon and credits. */
function orderDetails(call: Call) {
  const { query, school, learner } = call;
  const product = productOf(school, query.get("course_id"));
  const plan = product && planFor(school, product, Number(query.get("pricing_id")));
  if (!product || !plan) return missing();
  const credits = creditsFor(call, query.get("wallet_credits_used"));
  // A refused coupon doesn't fail the summary: priceOf counts it as no discount. The coupon and
  // order handlers answer 422 for the same code.
  const price = priceOf(plan, query.get("coupon_code") ?? "", credits);
  const { asksIdentity = false, asksConsent = false, gateway: id } = termsOf(product);
  const hold = holdOf(school, learner?.id, product.id);
  // deliver stores a plan id in the hold just for instalment plans, so a match means that a first
  // instalment has been paid.
  const paid = hold?.plan === plan.id && plan.instalment_count ? 1 : 0;
  return json({
    course: {
      ...summaryOf(product),
      currency: INR,
      validity: plan.validity,
      end_date: plan.end_date,
      is_course_coupon_code_enabled: true,
    },
    amount_data: {
      ...price,
      invoice_data: {
        ...price.invoice_data,
        course_access_type: 2,
        paid_instalment_count: paid,
        total_instalment_count: plan.instalment_count ?? 0,
      },
    },
    is_coupon_code_enabled: true,
    gateway_id: id,
    address_config: addressConfigOf(product),
    is_dob_req: asksIdentity,
    is_pan_req: asksIdentity,
    is_gst_req: asksIdentity,
    checkout_settings: {
      pan_verification: false,
      user_consent: asksConsent,
      ...(asksConsent && { consent_page_id: 3, consent_page: { data: "Recordings are for you alone." } }),
    },
    variable_prices: plansOf(product, school.startedAt),
  });
}

function coupon(call: Call) {
  const { query, school } = call;
  const code = query.get("coupon_code");
  // An empty or absent code is no error here. It gets an empty object before a product is looked
  // up.
  if (!code) return json({});
  const product = productOf(school, query.get("course_id"));
  const plan = product && planFor(school, product, Number(query.get("pricing_id")));
  if (!plan) return missing();
  const judged = judgeCoupon(code, plan);
  if ("refusal" in judged) return refuse(422, judged.refusal[1], { err_code: judged.refusal[0] });
  return json({ coupon_price: judged.discount, message: "Coupon applied" });
}

/** Finds the buyer by session or e-mail address, or creates an account for them. */
function buyerOf({ school, learner, body }: Call): number | undefined {
  if (learner) return learner.id;
  const { email, name = "", mobile = "" } = (body.user ?? {}) as Partial<Account>;
  // Without an address the result is undefined. createOrder drops undefined fields and so keeps
  // its provisional buyer id, 90000 plus the number of orders so far.
  if (!email) return undefined;
  // The new account has no password until the buyer signs up.
  const known = { email, name, mobile, password: "", profileFilled: false, segment: null };
  return (findByEmail(school.accounts, email) ?? addAccount(school.accounts, known)).id;
}

/**
 * Builds what the client needs to start the payment, by the gateway stored in the order and not
 * the one in the summary. For product 3002 the summary names razorpay but the order has form, so
 * the answer contains a redirect_url. Gateways without a branch of their own get the merchant key.
 */
function credentials(order: Order, call: Call) {
  const common = { gateway_id: order.gateway, order_id: `order_${order.id}` };
  if (order.gateway === gateway.cashfree) return { ...common, payment_session_id: `session_${order.id}` };
  if (order.gateway === gateway.form)
    return { ...common, redirect_url: `${call.settings.WEB_URL}/gateway/${order.id}` };
  return { ...common, merchant_key: "rzp_test_lumen" };
}

function takeOrder(call: Call) {
  const { body, learner, school, now } = call;
  const product = productOf(school, body.course_id);
  const plan = product && planFor(school, product, Number(body.pricing_id));
  if (!product || !plan) return missing();
  const code = String(body.coupon_code ?? "");
  const judged = code ? judgeCoupon(code, plan) : undefined;
  // This check has to come before createOrder: priceOf treats a refused coupon as no discount, so
  // the buyer would otherwise get an order at the full price.
  if (judged && "refusal" in judged) return refuse(422, judged.refusal[1], { err_code: judged.refusal[0] });
  const terms = termsOf(product);
  const priced = priceOf(plan, code, creditsFor(call, body.wallet_credits_used));
  // Staff pay nothing if they order a course without choosing a plan.
  const isForStaff = Boolean(learner && isStaff(learner) && !body.pricing_id);
  const amount = terms.isGift || isForStaff ? 0 : priced.amount;
  const order = createOrder(school, {
    product: product.id,
    plan: plan.id,
    buyer: buyerOf(call),
    amount,
    credits: priced.invoice_data.wallet_credits_used,
    gateway: terms.orderGateway ?? terms.gateway,
  });
  // The earlier hold has to be read before deliver grants a new one. Otherwise a first free order
  // would look like a repeat purchase.
  const held = holdOf(school, order.buyer, product.id);
  const isHeld = Boolean(held && held.as !== "enrolled" && isRunning(held, now));
  if (amount === 0) deliver(school, order, product, plan, now);
  // A gift also has the amount 0, but it keeps its id even under areFreeUnnamed and gets no
  // redirection_url.
  const isFree = amount === 0 && !terms.isGift;
  return json({
    ...(!(isFree && school.orders.areFreeUnnamed) && { id: order.id }),
    user_id: order.buyer,
    course: { ...summaryOf(product), validity: plan.validity, end_date: plan.end_date },
    credentials: amount ? credentials(order, call) : {},
    is_coupon_code_enabled: true,
    transaction_id: receiptNumber(order),
    invoice: { amount, invoice_data: priced.invoice_data },
    user_access_type: 2,
    address_config: addressConfigOf(product),
    currency: INR,
    amount,
    coupon_code: code || null,
    is_active_rebuy: isHeld,
    ...(isFree && { redirection_url: `${call.settings.WEB_URL}/learn` }),
  });
}

/**
 * Verifies a payment. If the learner has paid in a payment SDK, the first request contains the SDK's receipt. Later
 * requests for the same order don't need it.
 */
function verify(call: Call) {
  const { body, school, now } = call;
  const order = findOrder(school, body.transaction_id);
  const product = order && productOf(school, order.product);
  const plan = product && planFor(school, product, order.plan);
  if (!order || !product || !plan) return refuse(404, "We know of no such payment.");
  // The receipt is recorded before a refusal can end the request, so a later request without it
  // still finds the order paid. With refusals at 1, the first request sets isPaid and gets 422,
  // and the second delivers the product.
  if (body.payment_details) order.isPaid = true;
  if (school.orders.refusals > 0) {
    school.orders.refusals -= 1;
    return refuse(422, "The gateway has not confirmed your payment yet.");
  }
  if (!order.isPaid)
    return school.orders.areUnpaidAnswered
      ? json({ id: order.id, status: "created", amount: order.amount })
      : refuse(422, "No payment has reached us.");
  // deliver spends credits and can extend access, so it must run once per order. Repeated
  // requests, and free orders that were delivered when taken, skip it and still get the receipt
  // data.
  if (!order.isVerified) deliver(school, order, product, plan, now);
  return json({
    payment_time: new Date(now).toISOString(),
    payment_date: new Date(now).toISOString(),
    amount: order.amount,
    course_title: product.title,
    course_type: product.course_type,
    receipt_number: receiptNumber(order),
    seo_title: product.seo_title,
  });
}

export const orderRoutes = [
  forAll("GET", "/learner/v9/orders/fetch_order_details", orderDetails),
  forAll("GET", "/learner/v4/coupon_codes", coupon),
  forAll("POST", "/learner/v9/orders", takeOrder),
  forAll("POST", "/learner/v9/orders/verify", verify),
  forAll("POST", "/learner/v9/orders/verify_payment", verify),
];

/**
 * The first scene uses itself up, because verify counts refusals down to 0. The other two switches
 * stay on, since nothing here turns them off.
 */
export const orderScenes: Scene[] = [
  {
    name: "verification-refused",
    shows: "the next payment is verified at the second try",
    set: ({ orders }) => {
      orders.refusals = 1;
    },
  },
  {
    name: "unpaid-answered",
    shows: "asked for a payment that never came, the school tells of the order instead of refusing",
    set: ({ orders }) => {
      orders.areUnpaidAnswered = true;
    },
  },
  {
    name: "free-unnamed",
    shows: "an order that costs nothing comes without a number",
    set: ({ orders }) => {
      orders.areFreeUnnamed = true;
    },
  },
];
