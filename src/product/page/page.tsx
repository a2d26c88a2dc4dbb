import { ProductList, SearchAdapter, withWidgets } from "@/catalog";
import { navigationGate, type PageProps, useBackKey } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import CoursePurchase from "../course/CoursePurchase";
import { AllDashboardSales, type ProductViewPage } from "./AllDashboardSales";
import type { ProductViewProps } from "./model";
import { ProductTemplate } from "./ProductTemplate";

/** The products that are included in a subscription plan. */
function TierProducts({ data, callbacks, helper }: ProductViewProps) {
  useBackKey(callbacks.goBack);
  return <ProductList data={data} callbacks={callbacks} helper={helper} />;
}

function SingleCourse({ data, callbacks, helper }: ProductViewProps) {
  useBackKey(callbacks.goBack);
  return <CoursePurchase data={data} callbacks={callbacks} helper={helper} />;
}

const AllDashboardSalesScreen = templateSelector("AllDashboardSales", {
  default: ProductTemplate,
  productList: TierProducts,
  coursePurchase: SingleCourse,
});

const AllDashboardSalesPage = ({ data, callbacks, helper, templateVariant }: ProductViewPage) => (
  <AllDashboardSalesScreen
    data={data}
    callbacks={callbacks}
    helper={helper}
    templateVariant={templateVariant}
  />
);

/**
 * Page of a single product. All open product pages get the store's current product, which belongs to the page
 * in front. `navigationGate` must be the innermost wrapper: it doesn't re-render pages in the background, so
 * they keep showing their own product.
 */
export default SearchAdapter<PageProps<"courseDetails"> & { data?: object }>(
  AllDashboardSales(withWidgets(navigationGate(AllDashboardSalesPage))),
);
