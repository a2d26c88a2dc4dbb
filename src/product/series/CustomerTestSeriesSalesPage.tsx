import type { ProductViewProps } from "../page/model";
import { CustomerTestSeries } from "./CustomerTestSeries";

/** Offers a series of tests in one customer's layout. */
export default function CustomerTestSeriesSalesPage(view: ProductViewProps) {
  return <CustomerTestSeries view={view} isOffer={true} />;
}
