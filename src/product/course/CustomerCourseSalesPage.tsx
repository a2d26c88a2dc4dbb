import type { ProductViewProps } from "../page/model";
import { CustomerCourse } from "./CustomerCourse";

/** Sells a course, in the layout for a single customer. */
export default function CustomerCourseSalesPage(view: ProductViewProps) {
  return <CustomerCourse view={view} isOffer={true} />;
}
