import { PricingType } from "@/core/enums";
import { isPellumoInAppMode } from "@/core/utils";
import { getDiscountPercentage } from "../lists/productUtils";
import { isSoldInApp } from "../products/productsQuery";
import type { InAppEntry, PricedProduct } from "./answers";
import { getLocalizedPrice, type StoreDetails } from "./localized";
import { amount } from "./planForm";

/** What a product costs here: in the phone's store where that sells it, else at the school. */
export function priceOf(
  product: Pick<PricedProduct, "price" | "discount_price">,
  entry: InAppEntry | undefined,
  storeDetails?: StoreDetails,
) {
  const actualPrice = amount(entry || isPellumoInAppMode() ? entry?.price : product.price);
  const discountPrice = entry || isSoldInApp() ? 0 : amount(product.discount_price);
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
