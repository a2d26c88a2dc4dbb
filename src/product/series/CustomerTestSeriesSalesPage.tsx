import type { ProductViewProps } from "../page/model";
import { CustomerTestSeries } from "./CustomerTestSeries";

/** Page that sells a test series, in `tessilQuarn`, the alternative layout that a school can select. */
export default function CustomerTestSeriesSalesPage(view: ProductViewProps) {
  return <CustomerTestSeries view={view} isOffer={true} />;
}
