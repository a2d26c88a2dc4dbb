import type { ProductViewProps } from "../page/model";
import { CustomerTest } from "./CustomerTest";

/** A test of one's own in one customer's layout. */
export default function CustomerTestDashboard(view: ProductViewProps) {
  return <CustomerTest view={view} isOffer={false} />;
}
