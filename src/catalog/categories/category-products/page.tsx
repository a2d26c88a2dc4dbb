/*
 * Builds two pages from the same data wrapper, `CategoryCoursesFunction`: the default export shows
 * a category's overview, and the named one its full lists.
 */
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { CategoryCoursesFunction, type CategoryPageProps } from "../CategoryCoursesFunction";
import { AllCategoryProducts } from "./AllCategoryProducts";
import { CategoryProducts } from "./CategoryProducts";

/**
 * Templates are chosen once at module level, so the component types stay the same between renders
 * and React keeps the screens' state.
 */
const CategoryProductsScreen = templateSelector("CategoryProducts", { default: CategoryProducts });
const AllCategoryProductsScreen = templateSelector("AllCategoryProducts", { default: AllCategoryProducts });

export const AllCategoryProductsPage = CategoryCoursesFunction<PageProps<"categories">>(
  navigationGate((props: CategoryPageProps) => <AllCategoryProductsScreen {...props} />),
);

export default CategoryCoursesFunction<PageProps<"categoryFilteredProducts">>(
  navigationGate((props: CategoryPageProps) => <CategoryProductsScreen {...props} />),
);
