import { getLocalisedCurrency } from "@/core/utils";
import { isSoldInApp } from "../products/productsQuery";

/** What the phone's store says of its products, by their ids there. */
export type StoreDetails = Record<string, { localizedPrice?: string }>;

/** Ready to show, in the words of the phone's store where the product is sold there. */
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
/** The formatter takes as long to make as a screen, so whole amounts, which nearly all are, do without it. */
export function grouped(value: number): string {
  if (Number.isSafeInteger(value)) return String(value).replace(/\B(?=(\d{3})+$)/g, ",");
  digits ??= new Intl.NumberFormat("en-us");
  return digits.format(value);
}
