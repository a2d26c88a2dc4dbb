import type { ProductViewProps } from "../page/model";
import { CustomerTest } from "./CustomerTest";

/** Page for learners who have the test, in `tessilQuarn`, the alternative layout that a school can select. */
export default function CustomerTestDashboard(view: ProductViewProps) {
  return <CustomerTest view={view} isOffer={false} />;
}
