import type { ProductViewProps } from "../page/model";
import { CustomerTest } from "./CustomerTest";

/** Sells a test, in the layout for a single customer. */
export default function CustomerTestSalesPage(view: ProductViewProps) {
  return <CustomerTest view={view} isOffer={true} />;
}
