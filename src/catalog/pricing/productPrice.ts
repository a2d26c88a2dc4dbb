/*
 * Computes the price fields that list prices and product page prices have in common. Both callers
 * spread the result into their own record and pass `productId` on to the plans.
 */
import { PricingType } from "@/core/enums";
import { isPellumoInAppMode } from "@/core/utils";
import { getDiscountPercentage } from "../lists/productUtils";
import { isSoldInApp } from "../products/productsQuery";
import type { InAppEntry, PricedProduct } from "./answers";
import { getLocalizedPrice, type StoreDetails } from "./localized";
import { amount } from "./planForm";

/**
 * The price of a product. If the phone's app store sells the product, the store's price replaces the school's
 * price.
 */
export function priceOf(
  product: Pick<PricedProduct, "price" | "discount_price">,
  entry: InAppEntry | undefined,
  storeDetails?: StoreDetails,
) {
  // In in-app mode, the school's price is ignored even if the product has no entry.
  const actualPrice = amount(entry || isPellumoInAppMode() ? entry?.price : product.price);
  // A store price is never combined with the school's discount.
  const discountPrice = entry || isSoldInApp() ? 0 : amount(product.discount_price);
  // 0 means that there is no store product. An empty or null id also becomes 0.
  const productId = entry?.product_id || 0;
  const localized = getLocalizedPrice(productId, storeDetails, actualPrice, discountPrice);
  return {
    actualPrice,
    discountPrice,
    productId,
    localizedActualPrice: localized.localizedActualPrice,
    localizedDiscountPrice: localized.localizedDiscountPrice || "",
    pricingType: entry ? PricingType.INAPP : PricingType.EXTERNAL,
    discountPercentage: getDiscountPercentage(amount(product.price), amount(product.discount_price)),
  } as const;
}
