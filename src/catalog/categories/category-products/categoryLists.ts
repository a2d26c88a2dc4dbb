import { device } from "@/platform/device";
import type { CategoryProductLists, CourseDetails, ProductsData } from "../../models/products";

/** On iOS, an app must not show paid products that it doesn't sell through the app store. */
const isAllowed = ({ inAppProductId, isFree }: CourseDetails, isFreeShown: boolean) =>
  !device.isIos || Boolean(inAppProductId || (isFreeShown && isFree));

/**
 * The products of a category, as props for a product list. Leaves out unknown products, and products that an iOS app
 * must not show.
 */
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
