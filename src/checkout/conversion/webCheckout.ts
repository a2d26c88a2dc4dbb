/**
 * The URL of a product's checkout on the school's website, with the plan, coupon and credits that were chosen
 * in the app.
 */
export function constructExtraParamsForNativeWebView(
  productId: number,
  website: string,
  priceId?: number | null,
  couponCode?: string | 0 | null,
  walletCredits?: number | string | null,
  learner = "",
): string {
  const chosen = Object.entries({ priceId, code: couponCode, wallet_credit: walletCredits })
    .filter(([, value]) => value && value !== "0")
    .map(([name, value]) => `&${name}=${encodeURIComponent(String(value))}`);
  const page = `${website}/learn/fast-checkout/${productId}?is_web_payment=true`;
  return `${page}${learner}${chosen.join("")}`;
}
