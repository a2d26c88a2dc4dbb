/*
 * Shows a single-test product through `CustomerTest`, with `isOffer` off.
 */
import type { ProductViewProps } from "../page/model";
import { CustomerTest } from "./CustomerTest";

export default function CustomerTestDashboard(view: ProductViewProps) {
  return <CustomerTest view={view} isOffer={false} />;
}
