import { ProductList, SearchAdapter, withWidgets } from "@/catalog";
import { navigationGate, type PageProps, useBackKey } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import CoursePurchase from "../course/CoursePurchase";
import { AllDashboardSales, type ProductViewPage } from "./AllDashboardSales";
import type { ProductViewProps } from "./model";
import { ProductTemplate } from "./ProductTemplate";

/** The products of a plan. */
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
 * One product of the school. The gate stands inside the adapters: they follow the store, which by then knows the
 * product of another page, and what lies beneath that page must not turn into it.
 */
export default SearchAdapter<PageProps<"courseDetails"> & { data?: object }>(
  AllDashboardSales(withWidgets(navigationGate(AllDashboardSalesPage))),
);
