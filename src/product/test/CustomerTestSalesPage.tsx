import type { ProductViewProps } from "../page/model";
import { CustomerTest } from "./CustomerTest";

/** Offers a test in one customer's layout. */
export default function CustomerTestSalesPage(view: ProductViewProps) {
  return <CustomerTest view={view} isOffer={true} />;
}
