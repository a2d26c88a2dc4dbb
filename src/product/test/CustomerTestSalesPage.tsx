/*
 * Shows a single-test product through `CustomerTest`, with `isOffer` on.
 */
import type { ProductViewProps } from "../page/model";
import { CustomerTest } from "./CustomerTest";

export default function CustomerTestSalesPage(view: ProductViewProps) {
  return <CustomerTest view={view} isOffer={true} />;
}
