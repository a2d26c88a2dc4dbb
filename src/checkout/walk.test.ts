/*
 * Drives the real store and purchase code against a sample school server, while the payment SDK,
 * dialogs, app state and build values are mocked. Each walk picks steps such as paying, restarting
 * or changing the learner, and disturbs some of them with failed or lost responses. The mocked
 * gateway records charges in the server's orders, and the checks compare these with what the
 * learner saw and what the app asks the server to verify. Problems collect in `findings`, and the
 * first step that has some ends the walk with its full history.
 */
import { openAuth } from "@/auth/testing/openAuth";
import { realFetch } from "@/auth/testing/realFetch";
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { navigated } from "@/core/constants/testing/told";
import { persist, storage } from "@/core/storage";
import type { Bundle } from "@/core/store";
import { loadPageTexts } from "@/i18n";
import type { AlertButton } from "@/platform/alerts";
import type { AppPhase } from "@/platform/app-state";
import { type SampleSchool, startSampleSchool } from "../../sample-school";
import { paymentBundleNew } from "./bundles/paymentBundle";
import { buy } from "./payment/buy";

// Runs random purchases with failing requests, app restarts and time jumps. `WALKS` sets the number of runs, and `SEED`
// the seed of the first one. A failure names the seed that reproduces it.

const mockBuild = { buildValues: {} };
/**
 * Jest moves `jest.mock` calls to the top of the module and lets their factories use outside
 * variables only if the names start with `mock`. The prefix is therefore required.
 */
const mockKits = { razorpay: jest.fn() };
const mockAlert = jest.fn();
const mockListeners = new Set<(phase: AppPhase) => void>();
jest.mock("@/platform/build", () => mockBuild);
jest.mock("@/auth/room", () => ({
  socketLeaveRoom: jest.fn(),
  socketService: { disconnectSoon: jest.fn() },
}));
jest.mock("@/platform/payment-kits", () => ({ paymentKits: mockKits }));
jest.mock("@/platform/alerts", () => ({ alerts: { alert: mockAlert } }));
jest.mock("@/platform/app-state", () => ({
  appState: {
    // An open payment SDK keeps the app in the background. The timeout for SDKs that don't respond only runs
    // in the foreground, so it never ends here.
    getPhase: () => "background",
    subscribe: (listener: (phase: AppPhase) => void) => {
      mockListeners.add(listener);
      return () => mockListeners.delete(listener);
    },
  },
}));

/**
 * The time limit of the test grows with this number: 12 runs get 60 + 12 × 2 = 84 seconds.
 */
const WALKS = Number(process.env.WALKS ?? 12);
const SEED = Number(process.env.SEED ?? Date.now() % 1_000_000);
const STEPS = 14;
const HOUR = 3_600_000;
/**
 * Repeated entries act as weights, so product 1011 is picked three times out of four.
 */
const PRODUCTS = [1011, 1011, 1011, 1002];
/** Id of the instalment plan of product 1011. */
const INSTALMENTS = 101_102;
const LEARNERS = ["learner@lumen.school", "affiliate@lumen.school", ""];
const REQUESTS = ["/fetch_order_details", "/v9/orders", "/orders/verify"];
const VISITOR = { name: "Ana Reis", email: "ana@reis.pt" };

/** Seeded random numbers, so that a failed run can be repeated. */
function dice(seed: number) {
  // The state is kept as a 32-bit integer, and the final division by 2 ** 32 gives a number from 0
  // up to, but not including, 1. `pick` relies on this, because a roll of 1 would point past the
  // end of its list.
  let state = seed;
  const roll = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
  return {
    chance: (share: number) => roll() < share,
    pick: <One>(all: readonly One[]) => all[Math.floor(roll() * all.length)],
  };
}

let school: SampleSchool;
let hours = 0;
let requestsUnderWay = 0;
let pricesRise = false;
/** Requests to this path reach the server, but their responses are lost. */
let lostAnswer: string | undefined;

beforeAll(async () => {
  school = await startSampleSchool();
  // The object is changed in place, because the mock of the build module hands out this same
  // object.
  mockBuild.buildValues = school.settings;
  await loadPageTexts();
  replaceConfig({ customerConfig: { ...getCustomerConfig(), SCHOOL_ID: 7, PAYMENT_TYPE: 1 } });
  // The original function is kept before the spy replaces it. Calling `Date.now` inside the mock
  // would call the mock again without end.
  const now = Date.now;
  jest.spyOn(Date, "now").mockImplementation(() => now() + hours * HOUR);
  for (const name of ["log", "info", "warn", "error"] as const)
    jest.spyOn(console, name).mockImplementation();
  globalThis.fetch = async (url, init) => {
    requestsUnderWay += 1;
    try {
      const answer = await realFetch(url, init);
      // The error comes after the real request has finished, so the server has already acted on it
      // while the app sees a failure. This is how an order can exist that the app doesn't know
      // about.
      if (lostAnswer && String(url).includes(lostAnswer)) throw new Error("No answer");
      if (!pricesRise || !/v9\/orders\?/.test(String(url))) return answer;
      // Reading the text uses up the body, so the returned object gets a new `text` function with
      // the changed order. An invoice of 500 becomes about 550, which is more than the learner saw
      // on the form.
      const order = JSON.parse(await answer.text());
      if (order.invoice) order.invoice.amount *= 1.1;
      return { ...answer, text: async () => JSON.stringify(order) } as Response;
    } finally {
      requestsUnderWay -= 1;
    }
  };
});
afterAll(() => school.close());

/** Waits until the app sends no more requests by itself. */
async function rest(): Promise<void> {
  // Three idle timer turns in a row are needed, and a request under way sets the count back to 0.
  // A single idle turn could fall between two requests of the same sequence.
  for (let calm = 0; calm < 3; calm = requestsUnderWay ? 0 : calm + 1)
    await new Promise((resolve) => setTimeout(resolve, 1));
}

/** Stubs for selectors of other store bundles. */
const surroundings: Bundle = {
  name: "surroundings",
  selectViewerLocation: () => 1,
  selectNetworkReturnedAt: () => 0,
  selectCurrentSubscriptionId: () => 0,
  selectCurrentBundleId: () => 0,
  selectCurrentCourseId: () => 0,
  selectAllBundleCourseIds: () => [],
  selectPricing: () => ({}),
  selectSharedUserId: (state) => state.authenticationData.studentId,
  selectAddresses: () => ({ billing: null, shipping: null }),
};

/** One run, in which several learners use the same phone one after another. */
async function walk(seed: number): Promise<void> {
  // The choices of a walk all draw from this one sequence. An added or moved draw changes the
  // later choices, so older seeds then lead to different walks.
  const { chance, pick } = dice(seed);
  school.reset();
  school.clearFaults();
  storage.clearAll();
  hours = 0;
  /** Buyer, product and number of paid instalments for each payment. */
  const charges: string[] = [];
  const steps: string[] = [];
  const orders = () => school.data().orders.all;
  // A visitor has no learner email, so the account is found by the email given on the form. The id
  // is undefined as long as no such account exists.
  const buyerId = () =>
    school.data().accounts.list.find(({ email }) => email === (learner || VISITOR.email))?.id;
  // Imitates a cold start: the new store gets only the sign-in data that was saved on the phone,
  // and the memory of the previous store is lost.
  const open = () => {
    const restored = persist.getValueSync<Parameters<typeof openAuth>[0]>("authenticationData:auth", 52);
    return openAuth(restored ?? undefined, [surroundings, paymentBundleNew]).store;
  };
  let app = open();
  let learner = LEARNERS[0];
  /**
   * The amount that the learner last saw, either on the pay button or in the dialog that followed a press on this
   * button.
   */
  let named = 0;
  // Becomes true when a dialog without an amount in its title appears after a press on the pay
  // button. A repeated charge then isn't a finding, because the learner was asked first.
  let isAskedAgain = false;
  const findings: string[] = [];

  const takeMoney = (id: number, amount: number) => {
    const order = orders().find((one) => one.id === id);
    if (!order) return void findings.push(`A gateway was opened for an unknown order ${id}`);
    // Each instalment is a separate purchase, so `thing` contains the number of instalments that are already confirmed.
    const isSame = (one: typeof order) => one.buyer === order.buyer && one.plan === INSTALMENTS;
    const paid = order.plan === INSTALMENTS ? orders().filter((one) => isSame(one) && one.isVerified) : [];
    // For buyer 3, the first instalment gives `3/1011/0`, and once it is verified the next one
    // gives `3/1011/1`. For other plans the count stays 0, so a second charge for the same product
    // matches the first.
    const thing = `${order.buyer}/${order.product}/${paid.length}`;
    if (charges.includes(thing) && !isAskedAgain) findings.push(`Paid twice: ${thing}`);
    // The gateway counts in hundredths. Rounding is needed because 19.99 * 100 is slightly below
    // 1999 in floating point, which would report a correct charge. A lower amount than the named
    // one is accepted.
    if (amount > Math.round(named * 100))
      findings.push(`The gateway takes ${amount / 100}, named was ${named}`);
    order.isPaid = true;
    charges.push(thing);
  };
  mockKits.razorpay.mockImplementation(async ({ order_id, amount }) => {
    const ending = pick(["paid", "paid", "closed", "silently paid", "silently closed"]);
    steps.push(`  the gateway is ${ending}`);
    // The money is taken before the gateway answers. A silent ending therefore leaves a paid order
    // that the app hears nothing about, and only a later check with the server can confirm it.
    if (ending.endsWith("paid")) takeMoney(Number(String(order_id).split("_")[1]), amount);
    if (ending.startsWith("silently")) return new Promise(() => undefined);
    if (ending === "closed") throw { code: 0, description: "Closed" };
    return { razorpay_payment_id: `p${order_id}` };
  });
  mockAlert.mockImplementation((title: string, _text: string, buttons: AlertButton[]) => {
    // A title that ends in a number names a new price, and without one `amount` is undefined. The
    // new price counts as seen even if the learner cancels.
    const [, amount] = /([\d.]+)$/.exec(title) ?? [];
    const button = pick(buttons.filter(({ text }) => text === "PAY SECURELY" || text === "cancel"));
    steps.push(`  "${title}": ${button?.text}`);
    if (amount) named = Number(amount);
    else isAskedAgain = true;
    button?.onPress?.();
  });

  const start = async () => {
    // The listeners belong to the store that has just ended. If they stayed, the ended app could
    // still react to phase changes.
    mockListeners.clear();
    const before = school.requests({ path: "/orders/verify" }).length;
    // Collected before the new store opens, because its own checks may mark these orders as
    // verified.
    const owed = orders().filter(({ isPaid, isVerified }) => isPaid && !isVerified);
    app = open();
    if (learner && !app.selectSharedIsUserLoggedIn()) await app.doSigninUser(learner, "learn1234", "");
    await rest();
    const asked = school.requests({ path: "/orders/verify" }).slice(before);
    // Only requests sent since this start count. Order 12 needs one with the transaction id
    // `LUM-12`, and an earlier request for it isn't enough. Orders of other buyers are left out
    // below, since this learner's app can't know them.
    const isAsked = ({ id }: { id: number }) =>
      asked.some(({ body }) => (body as { transaction_id: string }).transaction_id === `LUM-${id}`);
    const forgotten = owed.find((order) => order.buyer === buyerId() && !isAsked(order));
    if (forgotten) findings.push(`Nobody asks for order ${forgotten.id}`);
  };
  const go = async (currentScreen: string, params = {}) => {
    const prevScreen = app.selectNavigationCurrentScreen();
    app.dispatch(navigated(currentScreen, { prevScreen, params, isForwardNavigation: true }));
    await rest();
  };
  const ways: Record<string, () => unknown> = {
    "close and enter": async () => {
      app.doInitializePaymentToDefault();
      await go("store");
      await go("fastCheckout", { courseId: pick(PRODUCTS) });
    },
    pay: async () => {
      const course = app.selectCheckoutCourseData();
      named = course.amount ?? 0;
      // Consent holds for one press only. Without this reset, one dialog would excuse repeated
      // charges for the rest of the walk.
      isAskedAgain = false;
      const order = {
        courseId: course.courseId ?? 0,
        priceId: course.currentCoursePricing?.selctedVariablePrice.priceId,
        buyer: learner ? { name: "Maya", email: learner } : VISITOR,
        couponCode: app.selectCouponData()?.couponCode,
        walletCredits: course.walletCreditsUsed,
      };
      const colours = { primary: "", text: "", secondaryText: "" };
      // The purchase isn't awaited, because a silent gateway never settles its promise and the
      // walk would hang here.
      void buy(app, { order, colours, cancel: () => undefined });
    },
    coupon: () =>
      app.doApplyCoupon({
        couponCode: pick(["SPRING10", "FREE100", "OLDLEAF", ""]),
        courseId: app.selectCurrentPaymentCourseId(),
      }),
    "choose instalments": () => app.doSetCurrentPriceId(INSTALMENTS),
    credits: () =>
      app.doFetchCourseDetailsCheckout(
        app.selectCurrentPaymentCourseId(),
        app.selectCouponData()?.couponCode,
        app.selectCurrentPriceId(),
        pick([0, 50]),
      ),
    "end the app": start,
    "end the app for days": () => {
      // The clock moves on by 100 hours, a little over four days, and stays there for the rest of
      // the walk.
      hours += 100;
      return start();
    },
    "sign in as another": async () => {
      await app.doSignoutUser();
      // The same learner can be picked again, and an empty entry continues as a visitor, for whom
      // `start` skips signing in.
      learner = pick(LEARNERS);
      await start();
    },
  };
  const anywhere = [
    ...Array<string>(5).fill("close and enter"),
    ...["end the app", "end the app for days", "sign in as another"],
  ];
  // The list has 8 + 12 + 4 = 24 entries, so half of the steps on the form press the pay button.
  const onForm = [
    ...anywhere,
    ...Array<string>(12).fill("pay"),
    "coupon",
    "coupon",
    "credits",
    "choose instalments",
  ];

  await start();
  for (let step = 0; step < STEPS; step++) {
    // Payment steps need a priced form. In other stages only the steps that work anywhere are
    // picked.
    const isForm = ["priced", "closed"].includes(app.selectPurchaseStage());
    const name = pick(isForm ? onForm : anywhere);
    // A fault that the previous step didn't use up would otherwise hit this one, and the history
    // would name the wrong step.
    school.clearFaults();
    pricesRise = chance(0.1);
    // A lost answer affects matching requests for the whole step, including retries. The status
    // fault below applies only once, so a retry can succeed.
    lostAnswer = chance(0.15) ? pick(REQUESTS) : undefined;
    if (lostAnswer) steps.push(`  the answer to ${lostAnswer} gets lost`);
    if (chance(0.2)) {
      const path = pick(REQUESTS);
      // Only price requests may fail with 403 or 422. For an order or a payment check, the app takes these as a refusal by
      // the server, not as a temporary failure.
      const status = pick(path === REQUESTS[0] ? [403, 422, 500] : [429, 500]);
      school.fault({ kind: "status", status, path, times: 1 });
      steps.push(`  ${path} answers ${status}`);
    }
    steps.push(`${learner || "visitor"}: ${name}`);
    await ways[name]();
    await rest();
    const stage = app.selectPurchaseStage();
    steps.push(`  ${stage}`);
    const product = app.selectCurrentPaymentCourseId();
    // An order without an amount counts as covered, because a full discount leaves nothing to pay.
    const isCovered = orders().some(
      (order) => order.product === product && order.buyer === buyerId() && (order.isPaid || !order.amount),
    );
    if (stage === "paid" && !isCovered) findings.push(`"Payment Successful" for nothing: ${product}`);
    if (findings.length) throw new Error([...findings, `SEED=${seed} WALKS=1`, ...steps].join("\n"));
  }
}

test(
  `random purchases never charge a learner twice and confirm every payment: ${WALKS} runs from seed ${SEED}`,
  async () => {
    // Each walk uses the next seed, so seed 500 with 12 runs covers 500 to 511. The seed in a
    // failure message is the one of that walk, and repeats it as a single run.
    for (let seed = SEED; seed < SEED + WALKS; seed++) await walk(seed);
  },
  60_000 + WALKS * 2000,
);
