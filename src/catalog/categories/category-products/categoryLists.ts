import type { CategoryProductLists, ProductsData } from "../../models/products";

/** A category's products that the catalogue has, under the names that product lists take. */
export function categoryLists(
  products: Partial<CategoryProductLists> | null | undefined,
  courses: ProductsData["courses"],
) {
  const known = (ids: readonly number[] = []) => ids.filter((id) => courses[id]);
  return {
    courseIds: known(products?.courses),
    mocktestIds: known(products?.mocktests),
    testSeriesIds: known(products?.testSeries),
    bundleIds: known(products?.bundles),
    telegramIds: known(products?.telegrams),
    batchIds: known(products?.batches),
  };
}
