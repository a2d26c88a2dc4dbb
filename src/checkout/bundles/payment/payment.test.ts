/*
 * Runs the payment bundle in a real store and checks which requests it sends and which stage a
 * purchase reaches. A test supplies a reply function that plays the server, moves between screens
 * to trigger the bundle's reactors, and then reads the recorded requests, the recorded actions and
 * the selectors. Replies that are held back or refused show what happens when answers arrive late,
 * fail or are missing. Several tests also write unconfirmed payments to the ledger, which lives in
 * storage and outlasts a reset of the purchase, so they clear the storage when they end.
 */
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { notifications, urls } from "@/core/constants";
import { navigated } from "@/core/constants/testing/told";
import { persist, storage } from "@/core/storage";
import { type Action, appTimeBundle, type Bundle, composeStore } from "@/core/store";
import { loadPageTexts } from "@/i18n";
import { links } from "@/platform/links";
import { setOrderSummaryData } from "../../conversion/order";
import type { OrderSummaryData } from "../../models/fastCheckoutModels";
import { paymentBundleNew } from "../paymentBundle";
import { askForAll, noteGatewayReport, noteOrder } from "./ledger";

beforeAll(loadPageTexts);
// The school id 7 reappears in the expected request bodies. With payment type 1, a verification
// carries transaction_id and gateway_id instead of in_app_payment, which the assertions on its
// body depend on.
beforeEach(() => {
  jest.spyOn(console, "log").mockImplementation();
  replaceConfig({ customerConfig: { ...getCustomerConfig(), SCHOOL_ID: 7, PAYMENT_TYPE: 1 } });
});
// Also undoes the spies that single tests set, such as those on Date.now and links.open. It
// doesn't switch fake timers back, so the test that uses them has to do that itself.
afterEach(() => jest.restoreAllMocks());

/**
 * Gives reactors and actions that nobody awaits time to finish their promise chains. It needs a
 * running clock: under fake timers it resolves only when the test advances them.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

const course = { id: 1002, title: "Field Astronomy", seo_title: "field-astronomy" };
/**
 * Plan 501 is the default, so it becomes the current plan whenever a price arrives for a checkout
 * that has no usable plan of its own.
 */
const details = {
  course,
  amount_data: { amount: 2265.6 },
  variable_prices: [{ id: 501, is_default_plan: true }],
};
/**
 * The raw server format. The transaction id T1 ends up in the storage keys of the ledger, and
 * user_id 9 decides later which learner counts as the buyer.
 */
const order = {
  id: 1,
  user_id: 9,
  course,
  transaction_id: "T1",
  credentials: { gateway_id: 25 },
  invoice: { amount: 19.99 },
};

/**
 * The buyer's details are what lets a payment be verified without a sign-in, because the verifying
 * reactor needs either a logged-in learner or a user in the payment state.
 */
const visitorsOrder = { courseId: 1002, priceId: 501, buyer: { email: "a@b.co" } };

type Reply = (path: string, sent: Record<string, unknown>) => unknown;

/** Opens a store with the payment's store bundle. Selectors and services of other store bundles are stubs. */
function openCheckout(reply: Reply, isSignedIn = false) {
  // Each key becomes a selector of the same name that reads this object when it is called. A test
  // can therefore assign to a fact at any time, but the assignment dispatches nothing by itself.
  const facts = {
    selectNavigationCurrentScreen: "store" as string,
    selectSharedIsUserLoggedIn: isSignedIn,
    selectSharedUserId: 0,
    selectViewerLocation: 1,
    selectCurrentSubscriptionId: 601,
    selectCurrentBundleId: 0,
    selectCurrentCourseId: 1002,
    selectAllBundleCourseIds: [] as number[],
    selectPricing: {},
    selectNetworkReturnedAt: 0,
  };
  // The query is added only if there is one, so that a request without it equals a plain pair of
  // path and body in the assertions.
  const sent: [path: string, params: Record<string, unknown>, query?: Record<string, unknown>][] = [];
  // The request is recorded before the reply is computed, so refused and unanswered requests are
  // counted too. Because the function is async, an error thrown by a reply becomes a rejected
  // request, and a reply that returns a promise keeps the request pending.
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
    // Records each action that reaches this middleware and passes it on unchanged, so tests can
    // look for notifications that leave no trace in the payment state.
    getMiddleware: () => () => (next: (action: Action) => unknown) => (action: Action) => {
      actions.push(action);
      return next(action);
    },
    ...Object.fromEntries(Object.keys(facts).map((name) => [name, () => facts[name as keyof typeof facts]])),
  } as unknown as Bundle;
  const app = composeStore([surroundings, appTimeBundle, paymentBundleNew]);
  // The screen fact has to change before the dispatch, because reactors that run after the action
  // read the screen from it. The previous screen is saved first, as the action reports both.
  const goTo = async (currentScreen: string, params: object = {}, isForwardNavigation = false) => {
    const prevScreen = facts.selectNavigationCurrentScreen;
    facts.selectNavigationCurrentScreen = currentScreen;
    app.dispatch(navigated(currentScreen, { prevScreen, params: { ...params }, isForwardNavigation }));
    await settle();
  };
  // Has the shape of a rejected API call. It must be thrown inside a reply, where it turns into
  // the rejection of that one request.
  const refuse = (errorMessage: string) => {
    throw { error: { errorCode: 422, errorMessage } };
  };
  return { app, facts, sent, actions, goTo, refuse };
}

test("a link starts a new purchase with its own product, plan and coupon", async () => {
  const { app, sent, goTo } = openCheckout(() => details);
  await goTo("fastCheckout", { courseId: "12ab", priceId: "x" });
  // "12ab" is read as 12. "x" is not a number, so the request names no plan, and 501 comes from
  // the default plan in the response.
  expect(app.getState().payment).toMatchObject({ courseId: 12, priceId: 501 });
  expect(sent).toEqual([["v9/orders/fetch_order_details", { course_id: 12, school_id: 7 }]]);

  await goTo("fastCheckout", { courseId: 1002, code: "SPRING10", cpst: "1700000000000" });
  expect(sent[1][1]).toMatchObject({ course_id: 1002, coupon_code: "SPRING10" });
  expect(app.getState().payment).toMatchObject({ priceId: 501, paymentSessionTs: 1_700_000_000_000 });

  // Returning from the address form to the same product continues the purchase, so the count stays
  // at two requests. A different product, 1008, starts a new one and must not inherit SPRING10.
  await goTo("addressForm");
  await goTo("fastCheckout", { courseId: 1002 });
  expect(sent).toHaveLength(2);
  await goTo("fastCheckout", { courseId: 1008 });
  expect(sent[2][1]).not.toHaveProperty("coupon_code");
});

test("a new location fetches a new price, but a pending order uses the location of the price that was shown", async () => {
  const { app, facts, sent, goTo } = openCheckout((path) => (path === "v9/orders" ? order : details));
  const asked = () => sent.map(([path, , query]) => [path.split("/").at(-1), query?.vl]);
  await goTo("fastCheckout", { courseId: 1002 });
  // Nothing is dispatched between this change and the order, so the order starts with the price
  // that was fetched for location 1 and has to send vl 1.
  facts.selectViewerLocation = 2;
  const ordered = app.doFetchOrderSummary(visitorsOrder);
  await ordered;
  expect(asked()).toEqual([
    ["fetch_order_details", undefined],
    ["orders", 1],
  ]);

  // While the order was pending, the reactor left the outdated price alone. The failure ends that
  // state, the price for location 1 now counts as stale against location 2, and it is fetched
  // again. The next order then sends 2.
  app.doPaymentFailure({ code: "0" });
  await settle();
  expect(asked().slice(2)).toEqual([["fetch_order_details", undefined]]);
  await app.doFetchOrderSummary(visitorsOrder);
  expect(asked().at(-1)).toEqual(["orders", 2]);
});

test("a rejected coupon returns its error, and the price is fetched again without it", async () => {
  // The reply refers to the checkout that is still being created. This works because it runs only
  // when a request is sent, which is after the assignment.
  const checkout = openCheckout((path) =>
    path.includes("coupon") ? checkout.refuse("All of these coupons have been used.") : details,
  );
  const { app, sent, goTo } = checkout;
  await goTo("fastCheckout", { courseId: 1002 });
  const refusal = await app.doApplyCoupon({ couponCode: "USEDUP", courseId: 1002 });
  await settle();
  // The action resolves with the message instead of rejecting, so a caller has to inspect the
  // result. The first two requests are the price and the coupon; the third asks for the price
  // again, keeping plan 501 but without a coupon_code.
  expect(refusal).toEqual({ message: "All of these coupons have been used." });
  expect(sent.slice(2)).toEqual([
    ["v9/orders/fetch_order_details", { course_id: 1002, school_id: 7, pricing_id: 501 }],
  ]);
});

test("a coupon stays applied while it is valid, even with a discount of 0", async () => {
  const worth = { SPRING10: 192, NOTHING0: 0 };
  const { app, goTo } = openCheckout((path, { coupon_code: code, pricing_id: plan }) => {
    // A discount of 0 alone doesn't remove a coupon. NOTHING0 is worth 0 from the start and stays,
    // whereas SPRING10 falls from 192 to 0 with the change to plan 502 and is dropped.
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

test("plan and coupon are kept after a failed price request, until the platform rejects the same request twice", async () => {
  let errorCode = 401;
  const { app, sent, goTo } = openCheckout((path) => {
    if (errorCode && path.includes("details")) throw { error: { errorCode, errorMessage: "No" } };
    return details;
  });
  await goTo("fastCheckout", { courseId: 1002, priceId: 502, code: "SPRING10" });
  const wanted = () => [app.selectCouponData()?.couponCode, app.selectCurrentPriceId()];
  const tryAgain = async () => {
    await app.doFetchCourseDetailsCheckout(1002, ...(wanted() as [string, number]));
    await settle();
  };
  // The learner's own choice must survive both the failed request and the sign-in. The link names
  // plan 502 again on the way back, yet 503 remains.
  app.doSetCurrentPriceId(503);
  await goTo("signin");
  await goTo("fastCheckout", { courseId: 1002, priceId: 502 });
  // The loop assigns to the variable that the reply reads, so it is still 422 afterwards. Two 403s
  // or two 500s in a row change nothing, and neither does the first 422.
  for (errorCode of [403, 403, 500, 500, 422]) {
    await tryAgain();
    expect(wanted()).toEqual(["SPRING10", 503]);
  }
  // This is the second 422 in succession for the same request. It costs the coupon but not yet the
  // plan.
  await tryAgain();
  expect(wanted()).toEqual([undefined, 503]);
  await tryAgain();
  // After one more rejection the request names neither coupon nor plan. Once the server answers
  // again, the default plan 501 is therefore selected.
  expect(sent.at(-1)?.[1]).toEqual({ course_id: 1002, school_id: 7 });
  errorCode = 0;
  await tryAgain();
  expect(wanted()).toEqual([undefined, 501]);
});

test("an expired coupon from a link is removed after it has made one order fail", async () => {
  // The price request accepts the expired code, so the order is the first to reveal the problem.
  // An order without a code would succeed, which is why the coupon has to be gone after the
  // failure.
  const checkout = openCheckout((path, { coupon_code: code }) =>
    path.endsWith("orders") ? (code ? checkout.refuse("This coupon has expired.") : order) : details,
  );
  const { app, goTo } = checkout;
  await goTo("fastCheckout", { courseId: 1002, code: "SPRING10" });
  await app.doFetchOrderSummary({ ...visitorsOrder, couponCode: "SPRING10" });
  expect(app.selectOrderSummaryError()?.errorMessage).toBe("This coupon has expired.");
  expect(app.selectCouponData()).toBeNull();
});

test("a coupon from a link locks the plan until the learner removes the coupon", async () => {
  const { app, goTo } = openCheckout(() => details);
  await goTo("fastCheckout", { courseId: 1002, code: "SPRING10" });
  expect(app.selectIsCodeFromAffiliateUrl()).toBe(true);
  await app.doApplyCoupon({ couponCode: "", courseId: 1002 });
  expect(app.selectIsCodeFromAffiliateUrl()).toBe(false);
});

test("a visitor's payment is verified once, with the checkout's product and the order's buyer", async () => {
  const { app, sent, actions, goTo } = openCheckout((path) =>
    path.endsWith("orders") ? order : { receipt_number: "T1" },
  );
  await goTo("fastCheckout", { courseId: 1002 });
  await app.doFetchOrderSummary({
    courseId: 1002,
    priceId: 501,
    buyer: { email: "a@b.co", mobile: "9822012345", name: "Ana" },
  });
  // Nothing here calls the verification directly. The report moves the purchase to the stage
  // "charged", and the reactor then starts the request.
  app.doPaymentSuccess({ razorpay_payment_id: "p1" });
  await settle();
  const verified = sent.filter(([path]) => path.includes("verify"));
  // Comparing the whole list proves that there was a single verification as well as what it
  // contained. The user part comes from the buyer of the order, not from a signed-in learner.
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
  expect(app.selectPurchaseStage()).toBe("paid");
});

// The two answers must lead to different stages. An empty one says nothing about the money, so the
// payment counts as unanswered, while the status "created" is turned into an error that refuses
// it.
test.each([
  ["is empty", {}, "unanswered"],
  ["tells of an order that nobody has paid", { id: 1, status: "created", amount: 19.99 }, "refused"],
])("a verification whose response %s confirms no payment, but can be repeated", async (_, unpaid, stage) => {
  // The first response confirms no payment. The second one does, although it contains only a title.
  const receipts = [unpaid, { course_title: "Field Astronomy" }];
  // Each verification takes the next receipt from the list, so the order of the two entries
  // matters.
  const { app, actions, goTo } = openCheckout((path) =>
    path.endsWith("orders") ? order : path.includes("verify") ? receipts.shift() : details,
  );
  await goTo("fastCheckout", { courseId: 1002 });
  await app.doFetchOrderSummary(visitorsOrder);
  app.doPaymentSuccess({ razorpay_payment_id: "p1" });
  await settle();
  expect(app.selectPurchaseStage()).toBe(stage);
  expect(actions.some(({ type }) => type === notifications.COURSE_PURCHASED)).toBe(false);
  // The reactor acts only in the stage "charged", which the purchase has left by now, so the
  // repetition has to be started explicitly.
  await app.doVerifyPayment({
    purchase: app.selectPurchaseData(),
    productId: 1002,
    courseIds: [],
    order: app.selectOrderSummaryData(),
  });
  expect(app.selectPurchaseStage()).toBe("paid");
});

test("a verification that is refused because of too many requests leaves the payment unconfirmed", async () => {
  const { app, goTo } = openCheckout((path) => {
    // A 429 rejects the request, not the payment. Treating it like a denial would tell a learner
    // who may have paid that there is no payment.
    if (path.includes("verify")) throw { error: { errorCode: 429, errorMessage: "Too many requests" } };
    return path.endsWith("orders") ? order : details;
  });
  await goTo("fastCheckout", { courseId: 1002 });
  await app.doFetchOrderSummary(visitorsOrder);
  app.doPaymentSuccess({ razorpay_payment_id: "p1" });
  await settle();
  expect(app.selectPurchaseStage()).toBe("unanswered");
});

// A missing amount must not be read as 0. An invoice of 0 is free, and so is an answer with a
// redirection_url and no invoice, even if it lacks an order id; an empty invoice or an empty
// answer is refused.
test.each([
  ["the platform gives it away", { ...order, invoice: null, redirection_url: "https://school" }, "bought"],
  ["it is given away without a number", { redirection_url: "https://school", course }, "bought"],
  ["there is nothing to pay", { ...order, invoice: { amount: 0 } }, "bought"],
  ["the amount is missing", { ...order, invoice: {} }, "refused"],
  ["the answer is empty", {}, "refused"],
])("an order without a payment completes the purchase only if it is free: %s", async (_, answer, outcome) => {
  const { app, actions, goTo } = openCheckout((path) => (path.endsWith("orders") ? answer : details));
  await goTo("fastCheckout", { courseId: 1002 });
  await app.doFetchOrderSummary({ courseId: 1002 });
  const isBought = outcome === "bought";
  expect(app.selectPurchaseStage()).toBe(isBought ? "paid" : "orderRefused");
  expect(actions.some(({ type }) => type === notifications.COURSE_PURCHASED)).toBe(isBought);
});

test("a late order response doesn't belong to the next purchase", async () => {
  // The placeholder only satisfies the type checker. A promise runs its executor at once, so the
  // real resolver is in place before the store is opened.
  let arrive: (answer: unknown) => void = () => undefined;
  const late = new Promise((resolve) => {
    arrive = resolve;
  });
  const { app, goTo } = openCheckout((path) => (path.endsWith("orders") ? late : details));
  await goTo("fastCheckout", { courseId: 1002 });
  // Awaiting this here would block the test, since the order is answered only by the later call of
  // arrive.
  const ordering = app.doFetchOrderSummary({ courseId: 1002 });
  app.doInitializePaymentToDefault();
  await goTo("store");
  await goTo("fastCheckout", { courseId: 1008 });
  // The answer belongs to product 1002, but the checkout now shows 1008. Storing it would attach a
  // foreign order to the new purchase and move it out of the stage "priced".
  arrive(order);
  await ordering;
  expect(app.selectOrderSummaryData()).toBeNull();
  expect(app.selectPurchaseStage()).toBe("priced");
});

test("a late verification doesn't mark another product as purchased", async () => {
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
  // The late receipt has two separate effects to check. The purchase of 1008 keeps its stage, but
  // the data of 1002 still expires, because access to that product really has changed.
  expect(app.selectPurchaseStage()).toBe("priced");
  expect(actions).toContainEqual({ type: notifications.DATA_EXPIRED, courseIds: [1002] });
});

test("a late coupon response doesn't hide a later payment", async () => {
  // Holds the resolvers by path, so that the test can decide in which order the coupon and the
  // verification are answered.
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
  // The coupon was requested in the purchase before the reset, even though the product is the
  // same. Its answer arrives while the verification is pending and must not change the stage, or
  // the receipt that follows would be lost.
  waiting["v4/coupon_codes"]({ coupon_price: 192 });
  await settle();
  waiting["v9/orders/verify"]({ receipt_number: "T1" });
  await settle();
  expect(app.selectPurchaseStage()).toBe("paid");
});

test("a payment is confirmed even if the learner has left the checkout before the gateway reported it", async () => {
  const { app, sent, goTo } = openCheckout((path) =>
    path.endsWith("orders") ? order : path.includes("verify") ? { receipt_number: "T1" } : details,
  );
  await goTo("fastCheckout", { courseId: 1002 });
  await app.doFetchOrderSummary(visitorsOrder);
  const paid = app.selectOrderSummaryData() as OrderSummaryData;
  // The order is entered in the ledger by hand because no gateway is opened here. The reset below
  // clears the purchase from the state, and the ledger entry is what still allows the payment to
  // be verified.
  app.dispatch(noteOrder(paid));
  app.doInitializePaymentToDefault();
  await goTo("store");
  // The second round reports another payment id for an order that has been confirmed in the first
  // round, so it must not lead to a second request.
  for (const id of ["p1", "p2"]) {
    noteGatewayReport(paid, "charged", { razorpay_payment_id: id });
    await app.dispatch(askForAll);
  }
  const verified = sent.filter(([path]) => path.includes("verify"));
  // A confirmed payment is not verified again.
  expect(verified).toEqual([
    ["v9/orders/verify", expect.objectContaining({ payment_details: { razorpay_payment_id: "p1" } })],
  ]);
});

const silence = { errorCode: 600, errorMessage: "No answer" };
const denial = { errorCode: 409, errorMessage: "No payment" };
// A payment the gateway has charged blocks a new order whatever the server says, since the learner
// could pay twice. A closed one never blocks. If the ending is unknown, only an explicit denial
// clears the way, and silence blocks.
test.each([
  ["has the money", "charged", { "says no": "waits", "says nothing": "waits" }],
  ["was closed", "closed", { "says no": "pays", "says nothing": "pays" }],
  ["never said how it ended", "paying", { "says no": "pays", "says nothing": "waits" }],
] as const)(
  "if the gateway %s, another purchase of the same product is allowed or blocked by the platform's response",
  async (_, word, outcomes) => {
    for (const [answer, outcome] of Object.entries(outcomes)) {
      const { app, sent, goTo } = openCheckout((path) => {
        if (path.includes("verify")) throw { error: answer === "says no" ? denial : silence };
        // Using the answer as transaction id gives both cases of a row their own order, so that
        // neither can be mistaken for the other.
        return path.endsWith("orders") ? { ...order, transaction_id: answer } : details;
      });
      await goTo("fastCheckout", { courseId: 1002 });
      await app.doFetchOrderSummary(visitorsOrder);
      const first = app.selectOrderSummaryData() as OrderSummaryData;
      app.dispatch(noteOrder(first));
      noteGatewayReport(first, word);
      // Before it orders again, the checkout asks about the noted payment. Two order requests mean
      // that the new one was let through, and one means that it was held back.
      await app.doFetchOrderSummary(visitorsOrder);
      const orders = sent.filter(([path]) => path.endsWith("orders"));
      expect([answer, orders.length]).toEqual([answer, outcome === "pays" ? 2 : 1]);
      storage.clearAll();
    }
  },
);

// The server denies the payment in all three cases, so the stored word alone makes the difference.
// "paid" still blocks despite the denial, just as "charged" does in the current format.
test.each([
  ["paid", 1],
  ["closed", 2],
  [undefined, 2],
])("a payment that an earlier app version stored as %s allows %i orders", async (word, count) => {
  const { app, sent, goTo } = openCheckout((path) => {
    if (path.includes("verify")) throw { error: denial };
    return path.endsWith("orders") ? order : details;
  });
  await goTo("fastCheckout", { courseId: 1002 });
  await app.doFetchOrderSummary(visitorsOrder);
  app.dispatch(noteOrder(app.selectOrderSummaryData() as OrderSummaryData));
  const key = "payment:unverified:T1";
  // Rewrites the entry in the older form, with a word and no stage. The entry must exist already,
  // as its remaining fields are copied from it.
  await persist.setValue(key, { ...persist.getValueSync<object>(key, 1), stage: undefined, word }, 1);
  await app.doFetchOrderSummary(visitorsOrder);
  expect(sent.filter(([path]) => path.endsWith("orders"))).toHaveLength(count);
  storage.clearAll();
});

test("an unconfirmed order is checked until the platform's denial is final, even after a long time without a response", async () => {
  // The real function is kept before the spy replaces it; calling Date.now inside the mock would
  // recurse without end.
  const now = Date.now;
  const HOUR = 3_600_000;
  let hours = 0;
  jest.spyOn(Date, "now").mockImplementation(() => now() + hours * HOUR);
  let answer: object = silence;
  for (const [word, hoursUntilFinal] of [
    ["paying", 0.5],
    ["closed", 0.5],
    ["charged", 72],
  ] as const) {
    const { app, sent, goTo } = openCheckout((path) => {
      if (path.includes("verify")) throw { error: answer };
      return path.endsWith("orders") ? order : details;
    });
    // Tells whether the ledger still has something to ask about, by comparing the number of
    // requests before and after.
    const isAsked = async () => {
      const before = sent.length;
      await app.dispatch(askForAll);
      return sent.length > before;
    };
    await goTo("fastCheckout", { courseId: 1002 });
    await app.doFetchOrderSummary(visitorsOrder);
    const paid = app.selectOrderSummaryData() as OrderSummaryData;
    app.dispatch(noteOrder(paid));
    noteGatewayReport(paid, word);
    answer = denial;
    // Stops 0.1 hours before a denial becomes final, for example at 71.9 hours for "charged". The
    // denial given here must not close the entry, which the next check proves by asking again.
    hours += hoursUntilFinal - 0.1;
    expect(await isAsked()).toBe(true);
    answer = silence;
    hours += 1000;
    expect(await isAsked()).toBe(true);
    answer = denial;
    // The entries are evaluated from left to right. The first check receives a denial after the
    // limit, which is final, so the second one sends nothing. The 1000 hours of silence before it
    // had not closed the entry.
    expect([word, await isAsked(), await isAsked()]).toEqual([word, true, false]);
  }
});

test("a receipt is still shown after signing in, but not at the next visit", async () => {
  const { app, goTo } = openCheckout((path) =>
    path.endsWith("orders") ? { ...order, invoice: { amount: 0 } } : details,
  );
  await goTo("fastCheckout", { courseId: 1002 });
  await app.doFetchOrderSummary(visitorsOrder);
  // Signing in is a detour within the same purchase, so the receipt survives it. The later visit
  // comes from the plans page as a forward navigation, which starts a new purchase.
  await goTo("signin");
  await goTo("fastCheckout", { courseId: 1002 });
  expect(app.selectPurchaseStage()).toBe("paid");
  await goTo("subscriptionPlans");
  await goTo("fastCheckout", { courseId: 1002 }, true);
  expect(app.selectPurchaseStage()).toBe("priced");
});

test("a payment whose buyer has left blocks the next order once, and is reported when the buyer is back", async () => {
  const { app, facts, sent, actions, goTo } = openCheckout((path) =>
    path.endsWith("orders") ? order : path.includes("verify") ? { receipt_number: "T1" } : details,
  );
  const reported = () => actions.filter(({ type }) => type === "PAYMENT_VERIFY_SUCCESS");
  await goTo("fastCheckout", { courseId: 1002 });
  await app.doFetchOrderSummary(visitorsOrder);
  app.dispatch(noteOrder(app.selectOrderSummaryData() as OrderSummaryData));
  // Removes the buyer's details, as somebody else's sign-in does.
  await persist.removeKey("payment:unverifiedBuyer:T1");
  // Learner 8 is now signed in, while the order belongs to user 9. The payment can be confirmed
  // but not reported, because its buyer isn't there.
  Object.assign(facts, { selectSharedIsUserLoggedIn: true, selectSharedUserId: 8 });
  await app.dispatch(askForAll);
  await app.doFetchOrderSummary(visitorsOrder);
  expect(app.selectOrderSummaryError()?.errorHead).toBe("Already Purchased");
  // The warning appears once. This repeated attempt goes through, so together with the very first
  // order there are two order requests, and the blocked one is missing from the count.
  await app.doFetchOrderSummary(visitorsOrder);
  expect(sent.filter(([path]) => path.endsWith("orders"))).toHaveLength(2);
  expect(reported()).toEqual([]);

  // With the buyer back, the held report is delivered. The ledger is asked twice to show that it
  // isn't delivered again.
  facts.selectSharedUserId = order.user_id;
  await app.dispatch(askForAll);
  await app.dispatch(askForAll);
  expect(reported()).toEqual([expect.objectContaining({ courseId: 1002, isEventNeedToBeProcessed: true })]);
  storage.clearAll();
});

test.each([
  ["of a visitor isn't requested", false, 0, 0],
  ["is requested anew once the first response has arrived", true, 1, 2],
])("when the school's website sells a product, the access %s", async (_, isSignedIn, atFirst, afterwards) => {
  // Keeps the test from opening the website and lets the redirect continue as if that had worked.
  jest.spyOn(links, "open").mockResolvedValue();
  let arrive: (answer: unknown) => void = () => undefined;
  const first = new Promise((resolve) => {
    arrive = resolve;
  });
  const { app, sent, goTo } = openCheckout(
    (path) => (path.includes("access_data") ? first : details),
    isSignedIn,
  );
  const asked = () => sent.filter(([path]) => path.includes("access_data")).length;
  await goTo("fastCheckout", { courseId: 1002 });
  await app.doRedirectWebPayment({ productId: 1002, bundleCourseIds: [], website: "https://lumen.school" });
  // The first access request is still pending and may have been answered from before the purchase.
  // The search therefore waits for it and then asks again, which raises the count from one to two.
  const looking = app.doLookForPurchase(1002);
  await settle();
  expect(asked()).toBe(atFirst);
  arrive({ is_bought: false });
  await looking;
  expect(asked()).toBe(afterwards);
});

test("earlier payments are checked in parallel and with a short timeout", async () => {
  jest.useFakeTimers();
  const { app, sent, goTo } = openCheckout((path) =>
    path.includes("verify") ? new Promise(() => undefined) : path.endsWith("orders") ? order : details,
  );
  // Awaiting the visit directly would never end, because its waiting time runs on the fake clock.
  // The 10 ms below cover the 5 ms it needs.
  const visit = goTo("fastCheckout", { courseId: 1002 });
  await jest.advanceTimersByTimeAsync(10);
  await visit;
  await app.doFetchOrderSummary(visitorsOrder);
  // Four different transaction ids make four separate questions; identical ones would share a
  // single pending request. They are noted as closed so that missing answers don't block the new
  // order.
  for (const transactionId of ["A", "B", "C", "D"]) {
    const closed = { ...(setOrderSummaryData(order) as OrderSummaryData), transactionId };
    app.dispatch(noteOrder(closed));
    noteGatewayReport(closed, "closed");
  }
  const ordering = app.doFetchOrderSummary(visitorsOrder);
  // None of the verifications is ever answered, so only their timeout lets the order proceed.
  // Asked one after another, four timeouts would have to fit into these 5 seconds.
  await jest.advanceTimersByTimeAsync(5000);
  await ordering;
  expect(sent.filter(([path]) => path.includes("verify"))).toHaveLength(4);
  expect(sent.filter(([path]) => path.endsWith("orders"))).toHaveLength(2);
  jest.useRealTimers();
});
