import { device } from "@/platform/device";
import type { CategoryProductLists, CourseDetails, ProductsData } from "../../models/products";

/** The phone's store forbids to show what it doesn't sell; what is free may stand in overviews. */
const isAllowed = ({ inAppProductId, isFree }: CourseDetails, isFreeShown: boolean) =>
  !device.isIos || Boolean(inAppProductId || (isFreeShown && isFree));

/** A category's products that the catalogue has, under the names that product lists take. */
export function categoryLists(
  products: Partial<CategoryProductLists> | null | undefined,
  courses: ProductsData["courses"],
  isFreeShown = false,
) {
  const known = (ids: readonly number[] = []) =>
    ids.filter((id) => courses[id] && isAllowed(courses[id], isFreeShown));
  return {
    courseIds: known(products?.courses),
    mocktestIds: known(products?.mocktests),
    testSeriesIds: known(products?.testSeries),
    bundleIds: known(products?.bundles),
    telegramIds: known(products?.telegrams),
    batchIds: known(products?.batches),
  };
}
