import { navigationGate, type PageRoute } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { categoryCoursesHelper } from "../helpers";
import { useListCallbacks } from "../useListedProducts";
import { AllCategoryProducts } from "./AllCategoryProducts";
import { CategoryProducts } from "./CategoryProducts";
import { type CategoryPageProps, useCategoryData } from "./useCategoryData";

const CategoryProductsScreen = templateSelector("CategoryProducts", { default: CategoryProducts });
const AllCategoryProductsScreen = templateSelector("AllCategoryProducts", { default: AllCategoryProducts });

const useCategoryPage = (route?: PageRoute): CategoryPageProps => ({
  data: useCategoryData(route),
  callbacks: useListCallbacks(),
  helpers: categoryCoursesHelper,
});

export const AllCategoryProductsPage = navigationGate(({ route }: { route?: PageRoute }) => (
  <AllCategoryProductsScreen {...useCategoryPage(route)} />
));

export default navigationGate(({ route }: { route?: PageRoute }) => (
  <CategoryProductsScreen {...useCategoryPage(route)} />
));
