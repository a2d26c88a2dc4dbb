import { getLocalisedCurrency } from "@/core/utils";
import { isSoldInApp } from "../products/productsQuery";

/** Information from the phone's app store, by the id of the product in that store. */
export type StoreDetails = Record<string, { localizedPrice?: string }>;

/** Formatted prices. If the phone's app store sells the product, the app store's price is used. */
export function getLocalizedPrice(
  productId: string | 0 = "",
  storeDetails: StoreDetails = {},
  actualPrice = 0,
  discountPrice = 0,
): { localizedActualPrice: string; localizedDiscountPrice: string | 0 } {
  const known = productId ? storeDetails[productId] : undefined;
  if (known) return { localizedActualPrice: known.localizedPrice ?? "", localizedDiscountPrice: "0" };
  const currency = getLocalisedCurrency();
  return {
    localizedActualPrice: `${currency}${actualPrice}`,
    localizedDiscountPrice: isSoldInApp() ? 0 : `${currency}${discountPrice}`,
  };
}

let digits: Intl.NumberFormat | undefined;
/**
 * Formats a number with a comma between thousands. Whole numbers are formatted without `Intl.NumberFormat`, because
 * creating such an object takes as long as rendering a screen.
 */
export function grouped(value: number): string {
  if (Number.isSafeInteger(value)) return String(value).replace(/\B(?=(\d{3})+$)/g, ",");
  digits ??= new Intl.NumberFormat("en-us");
  return digits.format(value);
}
