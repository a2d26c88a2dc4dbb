import type { ProductViewProps } from "../page/model";
import { CustomerTestSeries } from "./CustomerTestSeries";

/** Page that sells a test series, in the `tessilQuarn` layout. */
export default function CustomerTestSeriesSalesPage(view: ProductViewProps) {
  return <CustomerTestSeries view={view} isOffer={true} />;
}
