import type { ProductViewProps } from "../page/model";
import { CustomerTestSeries } from "./CustomerTestSeries";

/** Page for learners who have the test series, in `tessilQuarn`, the alternative layout that a school can select. */
export default function CustomerTestSeriesDashboard(view: ProductViewProps) {
  return <CustomerTestSeries view={view} isOffer={false} />;
}
