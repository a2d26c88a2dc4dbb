import type { ProductViewProps } from "../page/model";
import { CustomerTestSeries } from "./CustomerTestSeries";

/** A series of tests of one's own in one customer's layout. */
export default function CustomerTestSeriesDashboard(view: ProductViewProps) {
  return <CustomerTestSeries view={view} isOffer={false} />;
}
