import type { ProductViewProps } from "../page/model";
import { CustomerTest } from "./CustomerTest";

/** Page that sells a test, in the `tessilQuarn` layout. */
export default function CustomerTestSalesPage(view: ProductViewProps) {
  return <CustomerTest view={view} isOffer={true} />;
}
