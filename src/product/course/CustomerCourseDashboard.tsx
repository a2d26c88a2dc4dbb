import type { ProductViewProps } from "../page/model";
import { CustomerCourse } from "./CustomerCourse";

/** Page for learners who have the course, in `tessilQuarn`, the alternative layout that a school can select. */
export default function CustomerCourseDashboard(view: ProductViewProps) {
  return <CustomerCourse view={view} isOffer={false} />;
}
