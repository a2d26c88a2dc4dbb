/*
 * Checks the formatted results of `pricesOf`. The patterns match the end of each text, because the
 * currency symbol comes first.
 */
import { pricesOf } from "./prices";

// In the last row, 100 - 150 is shown as 0.
test.each([
  [{ coursePrice: 499.9, discountPrice: 349.49 }, /150\.41$/, /349\.49$/],
  [{ coursePrice: 99.95, couponDiscount: 10.01, walletCreditsUsed: 1 }, /^$/, /88\.94$/],
  [{ coursePrice: 12.345, discountPrice: 10.12 }, /2\.225$/, /10\.12$/],
  [{ coursePrice: 100, couponDiscount: 150 }, /^$/, / 0$/],
])("formats the prices of %j without rounding errors", (course, discount, subTotal) => {
  const prices = pricesOf(course);
  expect(prices.discountedPrice).toMatch(discount);
  expect(prices.subTotal).toMatch(subTotal);
});
