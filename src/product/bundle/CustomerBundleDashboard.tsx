import type { ProductViewProps } from "../page/model";
import { CustomerBundle } from "./CustomerBundle";

/** A bundle of one's own in one customer's layout. */
export default function CustomerBundleDashboard(view: ProductViewProps) {
  return <CustomerBundle view={view} isOffer={false} />;
}
