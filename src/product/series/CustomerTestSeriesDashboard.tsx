/*
 * Passes the page's props on whole as `view` and selects the dashboard variant.
 */
import type { ProductViewProps } from "../page/model";
import { CustomerTestSeries } from "./CustomerTestSeries";

export default function CustomerTestSeriesDashboard(view: ProductViewProps) {
  return <CustomerTestSeries view={view} isOffer={false} />;
}
