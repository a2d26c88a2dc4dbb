import type { ProductViewProps } from "../page/model";
import { CustomerCourse } from "./CustomerCourse";

/** A course of one's own in one customer's layout. */
export default function CustomerCourseDashboard(view: ProductViewProps) {
  return <CustomerCourse view={view} isOffer={false} />;
}
