import type { ProductViewProps } from "../page/model";
import { CustomerCourse } from "./CustomerCourse";

/** Page that sells a course, in the `tessilQuarn` layout. */
export default function CustomerCourseSalesPage(view: ProductViewProps) {
  return <CustomerCourse view={view} isOffer={true} />;
}
