/*
 * Builds the page with all products: the screen is wrapped by `navigationGate`, then
 * `withWidgets`, and `AllCoursesFunction` is outermost. `AllProducts` is the default template.
 */
import { navigationGate, type PageProps } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { withWidgets } from "../../widgets/withWidgets";
import { AllCoursesFunction, type AllCoursesProps } from "../AllCoursesFunction";
import { AllProducts } from "./AllProducts";

const AllProductsScreen = templateSelector("AllProducts", { default: AllProducts });

export default AllCoursesFunction<PageProps<"viewAll">>(
  withWidgets(navigationGate((props: AllCoursesProps) => <AllProductsScreen {...props} />)),
);
