import type { ProductViewProps } from "../page/model";
import { CustomerCourse } from "./CustomerCourse";

/** Offers a course in one customer's layout. */
export default function CustomerCourseSalesPage(view: ProductViewProps) {
  return <CustomerCourse view={view} isOffer={true} />;
}
