import type { ProductViewProps } from "../page/model";
import { CustomerCourse } from "./CustomerCourse";

/** Page that sells a course, in `tessilQuarn`, the alternative layout that a school can select. */
export default function CustomerCourseSalesPage(view: ProductViewProps) {
  return <CustomerCourse view={view} isOffer={true} />;
}
