/*
 * Checks the pure converters of the checkout with small, partly filled responses. The clock is
 * frozen, because receipts without a date or time fall back to the current one. Some tests chain
 * two functions as the app's data would pass through them, for example from the URL of a status
 * page to a receipt. `as never` lets a test pass just the fields that it is about.
 */
import { setCheckoutCourseData, setCouponData } from "./checkoutCourse";
import { isPayableOrder } from "./order";
import { getDataFromUrl } from "./statusPage";
import { completeReceipt, setFailedVerifyData, setSuccessVerifyData } from "./verification";
import { constructExtraParamsForNativeWebView } from "./webCheckout";

// Months count from 0, so this is March 5, 2026, 14:05 in local time. It is the source of "March
// 5, 2026" and "2:05 PM" in the expectations below.
jest.useFakeTimers({ now: new Date(2026, 2, 5, 14, 5) });

/**
 * The fields in `more` come last and can override the defaults.
 */
const plan = (id: number, more: object = {}) => ({ id, price: 1000, discount_price: 0, ...more });

test("a product has the price of the requested plan, or else of the last default plan", () => {
  const answer = {
    variable_prices: [plan(1, { is_default_plan: true }), plan(2, { is_default_plan: true })],
  };
  const chosen = (priceId?: number) =>
    setCheckoutCourseData(answer as never, priceId).currentCoursePricing?.selctedVariablePrice;
  expect([chosen(), chosen(1)]).toEqual([{ priceId: 2 }, { priceId: 1 }]);
  // The server may send null instead of leaving a section out, and default values in destructuring
  // would not cover that.
  const bare = { course: null, amount_data: null, checkout_settings: null, variable_prices: null };
  expect(setCheckoutCourseData(bare).currentCoursePricing?.variablePrices).toEqual([]);
});

test("amounts can be texts, and a missing amount is not 0", () => {
  const invoice_data = { course_price: "499.50", wallet_credits_used: "0.0", tax_amount: null };
  const course = setCheckoutCourseData({ amount_data: { amount: "499.5", invoice_data } });
  expect(course).toMatchObject({ amount: 499.5, coursePrice: 499.5, walletCreditsUsed: 0 });
  expect([course.invoice_data?.tax_amount, course.discountPrice]).toEqual([undefined, undefined]);
  const isPayable = (amount: string) => isPayableOrder({ id: 1, invoice: { amount } });
  // The comma makes the second text unreadable as a number, and the blank text counts as missing,
  // so neither order can be paid.
  expect(["4248.00", "4,248.00", " "].map(isPayable)).toEqual([true, false, false]);
});

test("the coupon's discount comes from the price once the coupon is applied", () => {
  // The `coupon_price` of 1 is a decoy: it would show up if the discount in the invoice were
  // ignored.
  const priced = { amount_data: { invoice_data: { coupon_discount: 192 } }, coupon_price: 1 };
  expect(setCouponData(priced, "SPRING10")).toMatchObject({ couponPrice: 192 });
  // A coupon worth 0 must stay 0 and not turn into undefined.
  expect(setCouponData({ coupon_price: 0, message: "ok" }, "NOTHING0")).toMatchObject({ couponPrice: 0 });
  expect(setCouponData(priced, "")).toBeNull();
});

test("reads the receipt from the URL of a status page", () => {
  const page = "https://school/learn/paymentStatusDisplay";
  const read = (query: string) => setSuccessVerifyData(getDataFromUrl(page + query));
  // There is no `paymentTime`, so the text after the space in the date is cut off and the time
  // comes from the frozen clock: 2:05 PM, not 10:30.
  const whole = read(
    "?paidPrice=499.50&courseName=Physics%20I&receiptNumber=R1&paymentDate=2024-05-01%2010:30",
  );
  expect(whole).toMatchObject({
    amount: "499.50",
    courseTitle: "Physics I",
    receiptNumber: "R1",
    paymentDate: "May 1, 2024",
    paymentTime: "2:05 PM",
  });
  // `%E0%A4` is an incomplete UTF-8 sequence, on which `decodeURI` throws. The amount is lost, but
  // the time is still read.
  expect(read("?paymentTime=10:30%20AM&paidPrice=%E0%A4")).toMatchObject({
    paymentDate: "March 5, 2026",
    paymentTime: "10:30 AM",
    amount: undefined,
  });
});

test("an unverified payment shows the order's details, or else those of the status page", () => {
  const order = {
    checkoutPriceDetails: { amountPayable: 20 },
    courseData: { courseTitle: "Botany" },
    transactionId: "T1",
  };
  // The order's amount of 20 beats the 5 of the status page.
  expect(setFailedVerifyData(order as never, { amount: 5 }, true)).toMatchObject({
    amount: 20,
    receiptNumber: "T1",
    userPaymentSuccess: true,
  });
  // The date is the text "undefined", so today is used. The `true` argument counts only together
  // with an order; here the payload decides, and it says nothing.
  expect(setFailedVerifyData(null, { amount: "7.9", paymentDate: "undefined" }, true)).toMatchObject({
    amount: 7.9,
    paymentDate: "March 5, 2026",
    userPaymentSuccess: false,
  });
  expect(setFailedVerifyData(null, undefined, true)).toBeNull();
});

test("missing details of a receipt are taken from the order", () => {
  const order = { checkoutPriceDetails: { amountPayable: 499.5 }, transactionId: "T1" };
  const read = (answer: object) => completeReceipt(setSuccessVerifyData(answer), order as never, "Botany");
  const told = { amount: 2358.82, courseTitle: "Physics", receiptNumber: "R1" };
  expect(read({ amount: 2358.82, course_title: "Physics", receipt_number: "R1" })).toMatchObject(told);
  expect(read({})).toMatchObject({ amount: 499.5, courseTitle: "Botany", receiptNumber: "T1" });
});

test("the URL of the website's checkout contains the plan, coupon and credits that were chosen in the app", () => {
  const open = (...chosen: [number?, string?, number?]) =>
    constructExtraParamsForNativeWebView(1702, "https://school", ...chosen, "&userId=1");
  // 0 and empty strings mean "not chosen" and add no parameter.
  expect(open(0, "", 0)).toBe("https://school/learn/fast-checkout/1702?is_web_payment=true&userId=1");
  // The `&` in the code must be escaped, or the website would read `B` as a separate parameter.
  expect(open(5, "A&B", 10)).toMatch(/&userId=1&priceId=5&code=A%26B&wallet_credit=10$/);
});
