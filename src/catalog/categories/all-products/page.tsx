import { navigationGate } from "@/navigation";
import { templateSelector } from "@/ui-mobile/templates";
import { AllCoursesFunction, type AllCoursesProps } from "../AllCoursesFunction";
import { AllProducts } from "./AllProducts";

const AllProductsScreen = templateSelector("AllProducts", { default: AllProducts });

export default AllCoursesFunction(
  navigationGate((props: AllCoursesProps) => <AllProductsScreen {...props} />),
);
