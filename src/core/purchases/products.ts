import { API_CACHE_VERSION } from "@/core/http";
import { crashReporter } from "@/core/log";
import { persist } from "@/core/storage";
import { buildValues } from "@/platform/build";
import { type StoreProduct, storePurchases } from "@/platform/store-purchases";

type ProductsById = Record<string, StoreProduct>;

export const getInAppPersistKey = (ids: readonly string[] = []): string =>
  `${buildValues.SCHOOL_ID}_in_app_purchase_${ids.join("_")}`;

export const getCachedInAppProductData = (ids: readonly string[]): Promise<StoreProduct[] | null> =>
  persist.getValue<StoreProduct[]>(getInAppPersistKey(ids), API_CACHE_VERSION);

const keep = (ids: readonly string[], products: StoreProduct[]) =>
  persist.setValue(getInAppPersistKey(ids), products, API_CACHE_VERSION);

/**
 * Fetches products from the phone's app store, which may take long, and caches them. Resolves to undefined if this
 * fails.
 */
export async function fetchInAppDetailsAndStoreInPersist(ids: string[]): Promise<StoreProduct[] | undefined> {
  try {
    const products = await storePurchases.getProducts(ids);
    await keep(ids, products);
    return products;
  } catch (error) {
    crashReporter.notify(error);
  }
}

const byId = (products: StoreProduct[]): ProductsById =>
  Object.fromEntries(products.map((product) => [product.productId, product]));

/**
 * Returns the data that the phone's app store has about products, by product id. If the data is cached, it is returned
 * at once and renewed in the background. With `isForced`, the cached data is ignored.
 */
export async function getInAppPurchaseData(ids: string[] = [], isForced = false): Promise<ProductsById> {
  const kept = isForced ? null : await getCachedInAppProductData(ids);
  const fetching = fetchInAppDetailsAndStoreInPersist(ids);
  if (kept) return byId(kept);
  const products = (await fetching) ?? [];
  for (const product of products) await keep([product.productId], [product]);
  return byId(products);
}
