import type { ProductViewProps } from "../page/model";
import { CustomerTest } from "./CustomerTest";

/** Page that sells a test, in `tessilQuarn`, the alternative layout that a school can select. */
export default function CustomerTestSalesPage(view: ProductViewProps) {
  return <CustomerTest view={view} isOffer={true} />;
}
