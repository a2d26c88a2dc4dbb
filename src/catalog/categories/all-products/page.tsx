import { navigationGate } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { withWidgets } from "../../widgets/withWidgets";
import { AllCoursesFunction, type AllCoursesProps } from "../AllCoursesFunction";
import { AllProducts } from "./AllProducts";

const AllProductsScreen = templateSelector("AllProducts", { default: AllProducts });

export default AllCoursesFunction(
  withWidgets(navigationGate((props: AllCoursesProps) => <AllProductsScreen {...props} />)),
);
