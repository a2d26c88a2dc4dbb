import { navigationGate, type PageRoute } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { allCoursesHelper } from "../helpers";
import { useListCallbacks, useListedProducts } from "../useListedProducts";
import { AllProducts } from "./AllProducts";

const AllProductsScreen = templateSelector("AllProducts", { default: AllProducts });

const textOf = (value: unknown) => (typeof value === "string" ? value : undefined);

function AllProductsPage({ route }: { route?: PageRoute }) {
  const listed = useListedProducts();
  const { entityFilter, sectionFilterValue, header } = route?.params ?? {};
  const data = {
    ...listed,
    productsFetchStatus: listed.products.fetchStatus,
    entityFilter: textOf(entityFilter),
    sectionFilterValue: textOf(sectionFilterValue),
    headerText: textOf(header),
  };
  return <AllProductsScreen data={data} callbacks={useListCallbacks()} helpers={allCoursesHelper} />;
}

export default navigationGate(AllProductsPage);
