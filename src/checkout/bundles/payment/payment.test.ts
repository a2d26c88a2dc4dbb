import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { fetchStatus, notifications, urls } from "@/core/constants";
import { navigated } from "@/core/constants/testing/told";
import { persist, storage } from "@/core/storage";
import { type Action, appTimeBundle, type Bundle, composeStore } from "@/core/store";
import { loadPageTexts } from "@/i18n";
import { PaymentState as steps } from "@/ui-mobile/enums";
import { setOrderSummaryData } from "../../conversion/order";
import type { OrderSummaryData } from "../../models/fastCheckoutModels";
import { paymentBundleNew } from "../paymentBundle";
import { askForAll, noteOrder, noteWord } from "./ledger";

beforeAll(loadPageTexts);
beforeEach(() => {
  jest.spyOn(console, "log").mockImplementation();
  replaceConfig({ customerConfig: { ...getCustomerConfig(), SCHOOL_ID: 7, PAYMENT_TYPE: 1 } });
});
afterEach(() => jest.restoreAllMocks());

const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

const course = { id: 1002, title: "Field Astronomy", seo_title: "field-astronomy" };
const details = {
  course,
  amount_data: { amount: 2265.6 },
  variable_prices: [{ id: 501, is_default_plan: true }],
};
const order = {
  id: 1,
  user_id: 9,
  course,
  transaction_id: "T1",
  credentials: { gateway_id: 25 },
  invoice: { amount: 19.99 },
};

const visitorsOrder = { courseId: 1002, priceId: 501, buyer: { email: "a@b.co" } };

type Reply = (path: string, sent: Record<string, unknown>) => unknown;

/** The store of payments beside what other rooms tell it. */
function openCheckout(reply: Reply, isSignedIn = false) {
  const facts = {
    selectNavigationCurrentScreen: "store" as string,
    selectSharedIsUserLoggedIn: isSignedIn,
    selectViewerLocation: 1,
    selectCurrentSubscriptionId: 601,
    selectCurrentBundleId: 0,
    selectCurrentCourseId: 1002,
    selectAllBundleCourseIds: [] as number[],
    selectPricing: {},
    selectNetworkReturnedAt: 0,
  };
  const sent: [path: string, params: Record<string, unknown>, query?: Record<string, unknown>][] = [];
  const answer = async (url: string, params: Record<string, unknown>, query?: Record<string, unknown>) => {
    const path = url.replace(`${urls.API_BASE_URL}/learner/`, "");
    sent.push(query ? [path, params, query] : [path, params]);
    return { response: await reply(path, params) };
  };
  const actions: Action[] = [];
  const surroundings = {
    name: "authenticationData",
    getReducer: () => () => ({}),
    getLearner: () => isSignedIn,
    getExtraArgs: () => ({ httpApi: { get: answer, post: answer } }),
    getMiddleware: () => () => (next: (action: Action) => unknown) => (action: Action) => {
      actions.push(action);
      return next(action);
    },
    ...Object.fromEntries(Object.keys(facts).map((name) => [name, () => facts[name as keyof typeof facts]])),
  } as unknown as Bundle;
  const app = composeStore([surroundings, appTimeBundle, paymentBundleNew]);
  const goTo = async (currentScreen: string, params: object = {}) => {
    const prevScreen = facts.selectNavigationCurrentScreen;
    facts.selectNavigationCurrentScreen = currentScreen;
    app.dispatch(navigated(currentScreen, { prevScreen, params: { ...params } }));
    await settle();
  };
  const refuse = (errorMessage: string) => {
    throw { error: { errorCode: 422, errorMessage } };
  };
  return { app, facts, sent, actions, goTo, refuse };
}

test("a link opens a purchase of its own: product, plan and coupon, whatever was in the checkout before", async () => {
  const { app, sent, goTo } = openCheckout(() => details);
  await goTo("fastCheckout", { courseId: "12ab", priceId: "x" });
  expect(app.getState().payment).toMatchObject({ courseId: 12, paymentState: 1 });
  expect(sent).toEqual([["v9/orders/fetch_order_details", { course_id: 12, school_id: 7 }]]);

  await goTo("fastCheckout", { courseId: 1002, code: "SPRING10", cpst: "1700000000000" });
  expect(sent[1][1]).toMatchObject({ course_id: 1002, coupon_code: "SPRING10" });
  expect(app.getState().payment).toMatchObject({ priceId: 501, paymentSessionTs: 1_700_000_000_000 });

  await goTo("addressForm");
  await goTo("fastCheckout", { courseId: 1002 });
  expect(sent).toHaveLength(2);
  await goTo("fastCheckout", { courseId: 1008 });
  expect(sent[2][1]).not.toHaveProperty("coupon_code");
});

test("a price is asked for again in another place, and an order is made for the place whose price is shown", async () => {
  const { app, facts, sent, goTo } = openCheckout((path) => (path === "v9/orders" ? order : details));
  const asked = () => sent.map(([path, , query]) => [path.split("/").at(-1), query?.vl]);
  await goTo("fastCheckout", { courseId: 1002 });
  facts.selectViewerLocation = 2;
  const ordered = app.doFetchOrderSummary(visitorsOrder);
  await ordered;
  expect(asked()).toEqual([
    ["fetch_order_details", undefined],
    ["orders", 1],
  ]);

  app.doPaymentFailure({ code: "0" });
  await settle();
  expect(asked().slice(2)).toEqual([["fetch_order_details", undefined]]);
  await app.doFetchOrderSummary(visitorsOrder);
  expect(asked().at(-1)).toEqual(["orders", 2]);
});

test("a refused coupon is told where it was typed, and the product is priced once more without it", async () => {
  const checkout = openCheckout((path) =>
    path.includes("coupon") ? checkout.refuse("All of these coupons have been used.") : details,
  );
  const { app, sent, goTo } = checkout;
  await goTo("fastCheckout", { courseId: 1002 });
  const refusal = await app.doApplyCoupon({ couponCode: "USEDUP", courseId: 1002 });
  await settle();
  expect(refusal).toEqual({ message: "All of these coupons have been used." });
  expect(sent.slice(2)).toEqual([
    ["v9/orders/fetch_order_details", { course_id: 1002, school_id: 7, pricing_id: 501 }],
  ]);
});

test("a coupon stays as long as it counts, also one that takes nothing off", async () => {
  const worth = { SPRING10: 192, NOTHING0: 0 };
  const { app, goTo } = openCheckout((path, { coupon_code: code, pricing_id: plan }) => {
    const discount = plan === 502 ? 0 : worth[code as keyof typeof worth];
    if (path.includes("coupon")) return { coupon_price: discount, message: "Coupon applied" };
    return { ...details, amount_data: { amount: 1, invoice_data: { coupon_discount: discount } } };
  });
  await goTo("fastCheckout", { courseId: 1002 });
  const apply = async (couponCode: string) => {
    await app.doApplyCoupon({ couponCode, courseId: 1002, currentPriceId: 501 });
    await settle();
    return app.selectCouponData();
  };
  expect(await apply("NOTHING0")).toMatchObject({ couponCode: "NOTHING0", couponPrice: 0 });
  expect(await apply("SPRING10")).toMatchObject({ couponCode: "SPRING10", couponPrice: 192 });
  app.doSetCurrentPriceId(502);
  await settle();
  expect(app.selectCouponData()).toBeNull();
});

test("what a price is refused for goes before the next try, and stays when the session has ended", async () => {
  let errorCode = 401;
  const { app, sent, goTo } = openCheckout((path) => {
    if (errorCode && path.includes("details")) throw { error: { errorCode, errorMessage: "No" } };
    return details;
  });
  await goTo("fastCheckout", { courseId: 1002, priceId: 502, code: "SPRING10" });
  const wanted = () => [app.selectCouponData()?.couponCode, app.selectCurrentPriceId()];
  expect(wanted()).toEqual(["SPRING10", 502]);

  app.doSetCurrentPriceId(503);
  await goTo("signin");
  await goTo("fastCheckout", { courseId: 1002, priceId: 502 });
  expect(wanted()).toEqual(["SPRING10", 503]);

  const tryAgain = () => app.doFetchCourseDetailsCheckout(1002, ...(wanted() as [string, number]));
  errorCode = 422;
  await tryAgain();
  expect(wanted()).toEqual([undefined, 503]);
  await tryAgain();
  errorCode = 0;
  await tryAgain();
  expect(sent.at(-1)?.[1]).toEqual({ course_id: 1002, school_id: 7 });
  expect(wanted()).toEqual([undefined, 501]);
});

test("one more try is enough for whoever has read that their coupon has ended", async () => {
  let hasEnded = false;
  const checkout = openCheckout((path, { coupon_code: code }) =>
    hasEnded && code
      ? checkout.refuse("This coupon has expired.")
      : path.endsWith("orders")
        ? order
        : details,
  );
  const { app, goTo } = checkout;
  await goTo("fastCheckout", { courseId: 1002, code: "SPRING10" });
  hasEnded = true;
  await app.doFetchOrderSummary({ ...visitorsOrder, couponCode: "SPRING10" });
  expect(app.selectOrderSummaryError()?.errorMessage).toBe("This coupon has expired.");
  void app.doFetchCourseDetailsCheckout(1002, "SPRING10");
  await settle();
  expect(app.selectCheckoutStep()).toEqual({ step: steps.COURSE_FETCH, status: fetchStatus.SUCCESS });
  expect(app.selectCouponData()).toBeNull();
});

test("a coupon that came with a link holds the plan until the learner takes it off", async () => {
  const { app, goTo } = openCheckout(() => details);
  await goTo("fastCheckout", { courseId: 1002, code: "SPRING10" });
  expect(app.selectIsCodeFromAffiliateUrl()).toBe(true);
  await app.doApplyCoupon({ couponCode: "", courseId: 1002 });
  expect(app.selectIsCodeFromAffiliateUrl()).toBe(false);
});

test("a visitor's payment is verified once, for the product in the checkout and for whoever the order names", async () => {
  const { app, sent, actions, goTo } = openCheckout((path) =>
    path.endsWith("orders") ? order : { receipt_number: "T1" },
  );
  await goTo("fastCheckout", { courseId: 1002 });
  await app.doFetchOrderSummary({
    courseId: 1002,
    priceId: 501,
    buyer: { email: "a@b.co", mobile: "9822012345", name: "Ana" },
  });
  app.doPaymentSuccess({ razorpay_payment_id: "p1" });
  await settle();
  const verified = sent.filter(([path]) => path.includes("verify"));
  expect(verified).toEqual([
    [
      "v9/orders/verify",
      {
        payment_details: { razorpay_payment_id: "p1" },
        transaction_id: "T1",
        gateway_id: 25,
        course_id: 1002,
        school_id: 7,
        user: { email: "a@b.co", mobile: "9822012345", name: "Ana" },
      },
    ],
  ]);
  expect(actions).toContainEqual({ type: notifications.DATA_EXPIRED, courseIds: [1002] });
  expect(app.selectCheckoutStep()).toEqual({ step: steps.PAYMENT_VERIFY, status: fetchStatus.SUCCESS });
});

test.each([
  ["is empty", {}],
  ["tells of an order that nobody has paid", { id: 1, status: "created", amount: 19.99 }],
])("an answer that %s confirms no payment, which can be asked for again", async (_, unpaid) => {
  const receipts = [unpaid, { receipt_number: "T1" }];
  const { app, actions, goTo } = openCheckout((path) =>
    path.endsWith("orders") ? order : path.includes("verify") ? receipts.shift() : details,
  );
  await goTo("fastCheckout", { courseId: 1002 });
  await app.doFetchOrderSummary(visitorsOrder);
  app.doPaymentSuccess({ razorpay_payment_id: "p1" });
  await settle();
  expect(app.selectCheckoutStep()).toEqual({ step: steps.PAYMENT_VERIFY, status: fetchStatus.FAILED });
  expect(actions.some(({ type }) => type === notifications.COURSE_PURCHASED)).toBe(false);
  await app.doVerifyPayment({
    purchase: app.selectPurchaseData(),
    productId: 1002,
    courseIds: [],
    order: app.selectOrderSummaryData(),
  });
  expect(app.selectCheckoutStep()).toEqual({ step: steps.PAYMENT_VERIFY, status: fetchStatus.SUCCESS });
});

test.each([
  ["the platform gives it away", { ...order, invoice: null, redirection_url: "https://school" }, "bought"],
  ["it is given away without a number", { redirection_url: "https://school", course }, "bought"],
  ["there is nothing to pay", { ...order, invoice: { amount: 0 } }, "bought"],
  ["the amount is missing", { ...order, invoice: {} }, "refused"],
  ["the answer is empty", {}, "refused"],
])("an order counts as a purchase only when it is free: %s", async (_, answer, outcome) => {
  const { app, actions, goTo } = openCheckout((path) => (path.endsWith("orders") ? answer : details));
  await goTo("fastCheckout", { courseId: 1002 });
  await app.doFetchOrderSummary({ courseId: 1002 });
  const isBought = outcome === "bought";
  expect(app.selectCheckoutStep()).toEqual(
    isBought
      ? { step: steps.PAYMENT_VERIFY, status: fetchStatus.SUCCESS }
      : { step: steps.ORDER_FETCH, status: fetchStatus.FAILED },
  );
  expect(actions.some(({ type }) => type === notifications.COURSE_PURCHASED)).toBe(isBought);
});

test("an order that comes after the learner has left belongs to no later purchase", async () => {
  let arrive: (answer: unknown) => void = () => undefined;
  const late = new Promise((resolve) => {
    arrive = resolve;
  });
  const { app, goTo } = openCheckout((path) => (path.endsWith("orders") ? late : details));
  await goTo("fastCheckout", { courseId: 1002 });
  const ordering = app.doFetchOrderSummary({ courseId: 1002 });
  app.doInitializePaymentToDefault();
  await goTo("store");
  await goTo("fastCheckout", { courseId: 1008 });
  arrive(order);
  await ordering;
  expect(app.selectOrderSummaryData()).toBeNull();
  expect(app.selectCurrentPaymentState()).toBe(steps.COURSE_FETCH);
});

test("a verification that comes after the learner has left shows no other product as bought", async () => {
  let arrive: (answer: unknown) => void = () => undefined;
  const late = new Promise((resolve) => {
    arrive = resolve;
  });
  const { app, actions, goTo } = openCheckout((path) => {
    if (path.includes("verify")) return late;
    return path.endsWith("orders") ? order : details;
  }, true);
  await goTo("fastCheckout", { courseId: 1002 });
  await app.doFetchOrderSummary({ courseId: 1002 });
  app.doPaymentInitiated({});
  app.doPaymentSuccess({ razorpay_payment_id: "p1" });
  await settle();
  app.doInitializePaymentToDefault();
  await goTo("store");
  await goTo("fastCheckout", { courseId: 1008 });
  arrive({ receipt_number: "T1", course_title: "Field Astronomy" });
  await settle();
  expect(app.selectCheckoutStep()).toEqual({ step: steps.COURSE_FETCH, status: fetchStatus.SUCCESS });
  expect(actions).toContainEqual({ type: notifications.DATA_EXPIRED, courseIds: [1002] });
});

test("a coupon that is answered after the learner has left hides no later payment", async () => {
  const waiting: Record<string, (answer: unknown) => void> = {};
  const { app, goTo } = openCheckout((path) => {
    if (path.endsWith("orders")) return order;
    if (!/coupon|verify/.test(path)) return details;
    return new Promise((resolve) => {
      waiting[path] = resolve;
    });
  });
  await goTo("fastCheckout", { courseId: 1002 });
  void app.doApplyCoupon({ couponCode: "SPRING10", courseId: 1002, currentPriceId: 501 });
  app.doInitializePaymentToDefault();
  await goTo("store");
  await goTo("fastCheckout", { courseId: 1002 });
  await app.doFetchOrderSummary(visitorsOrder);
  app.doPaymentSuccess({ razorpay_payment_id: "p1" });
  await settle();
  waiting["v4/coupon_codes"]({ coupon_price: 192 });
  await settle();
  waiting["v9/orders/verify"]({ receipt_number: "T1" });
  await settle();
  expect(app.selectCheckoutStep()).toEqual({ step: steps.PAYMENT_VERIFY, status: fetchStatus.SUCCESS });
});

test("a gateway's receipt that comes after the learner has left still reaches the school", async () => {
  const { app, sent, goTo } = openCheckout((path) =>
    path.endsWith("orders") ? order : path.includes("verify") ? { receipt_number: "T1" } : details,
  );
  await goTo("fastCheckout", { courseId: 1002 });
  await app.doFetchOrderSummary(visitorsOrder);
  const paid = app.selectOrderSummaryData() as OrderSummaryData;
  app.dispatch(noteOrder(paid));
  app.doInitializePaymentToDefault();
  await goTo("store");
  for (const id of ["p1", "p2"]) {
    noteWord(paid, "paid", { razorpay_payment_id: id });
    await app.dispatch(askForAll);
  }
  const verified = sent.filter(([path]) => path.includes("verify"));
  // Once confirmed, it is asked for no more.
  expect(verified).toEqual([
    ["v9/orders/verify", expect.objectContaining({ payment_details: { razorpay_payment_id: "p1" } })],
  ]);
});

const silence = { errorCode: 600, errorMessage: "No answer" };
const denial = { errorCode: 422, errorMessage: "No payment" };
test.each([
  ["has the money", "paid", { "says no": "waits", "says nothing": "waits" }],
  ["was closed", "closed", { "says no": "pays", "says nothing": "pays" }],
  ["never said how it ended", undefined, { "says no": "pays", "says nothing": "waits" }],
] as const)(
  "who buys the same again when the gateway %s, either pays or waits, as the school answers",
  async (_, word, outcomes) => {
    for (const [answer, outcome] of Object.entries(outcomes)) {
      const { app, sent, goTo } = openCheckout((path) => {
        if (path.includes("verify")) throw { error: answer === "says no" ? denial : silence };
        return path.endsWith("orders") ? { ...order, transaction_id: answer } : details;
      });
      await goTo("fastCheckout", { courseId: 1002 });
      await app.doFetchOrderSummary(visitorsOrder);
      const first = app.selectOrderSummaryData() as OrderSummaryData;
      app.dispatch(noteOrder(first));
      noteWord(first, word);
      await app.doFetchOrderSummary(visitorsOrder);
      const orders = sent.filter(([path]) => path.endsWith("orders"));
      expect([answer, orders.length]).toEqual([answer, outcome === "pays" ? 2 : 1]);
      storage.clearAll();
    }
  },
);

test("what was paid here by somebody who can't be named any more is told once, and may then be bought", async () => {
  const { app, sent, goTo } = openCheckout((path) =>
    path.endsWith("orders") ? order : path.includes("verify") ? { receipt_number: "T1" } : details,
  );
  await goTo("fastCheckout", { courseId: 1002 });
  await app.doFetchOrderSummary(visitorsOrder);
  app.dispatch(noteOrder(app.selectOrderSummaryData() as OrderSummaryData));
  // As when a visitor signs in.
  await persist.removeKey("payment:unverifiedBuyer:T1");
  await app.doFetchOrderSummary(visitorsOrder);
  expect(app.selectOrderSummaryError()?.errorHead).toBe("Already Purchased");
  expect(app.selectPaymentVerifyData()).toBeNull();
  await app.doFetchOrderSummary(visitorsOrder);
  expect(sent.filter(([path]) => path.endsWith("orders"))).toHaveLength(2);
  storage.clearAll();
});

test("earlier payments are asked about at once, and hold nobody up for long", async () => {
  jest.useFakeTimers();
  const { app, sent, goTo } = openCheckout((path) =>
    path.includes("verify") ? new Promise(() => undefined) : path.endsWith("orders") ? order : details,
  );
  const visit = goTo("fastCheckout", { courseId: 1002 });
  await jest.advanceTimersByTimeAsync(10);
  await visit;
  await app.doFetchOrderSummary(visitorsOrder);
  for (const transactionId of ["A", "B", "C", "D"]) {
    const closed = { ...(setOrderSummaryData(order) as OrderSummaryData), transactionId };
    app.dispatch(noteOrder(closed));
    noteWord(closed, "closed");
  }
  const ordering = app.doFetchOrderSummary(visitorsOrder);
  await jest.advanceTimersByTimeAsync(5000);
  await ordering;
  expect(sent.filter(([path]) => path.includes("verify"))).toHaveLength(4);
  expect(sent.filter(([path]) => path.endsWith("orders"))).toHaveLength(2);
  jest.useRealTimers();
});
