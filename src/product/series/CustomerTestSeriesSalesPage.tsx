/*
 * Passes the page's props on whole as `view` and selects the sales variant.
 */
import type { ProductViewProps } from "../page/model";
import { CustomerTestSeries } from "./CustomerTestSeries";

export default function CustomerTestSeriesSalesPage(view: ProductViewProps) {
  return <CustomerTestSeries view={view} isOffer={true} />;
}
