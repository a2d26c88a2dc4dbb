import type { ProductViewProps } from "../page/model";
import { CustomerTestSeries } from "./CustomerTestSeries";

/** Sells a test series, in the layout for a single customer. */
export default function CustomerTestSeriesSalesPage(view: ProductViewProps) {
  return <CustomerTestSeries view={view} isOffer={true} />;
}
