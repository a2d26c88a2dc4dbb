/*
 * Shows the bundle through CustomerBundle as a dashboard, with the content before the overview.
 */
import type { ProductViewProps } from "../page/model";
import { CustomerBundle } from "./CustomerBundle";

export default function CustomerBundleDashboard(view: ProductViewProps) {
  return <CustomerBundle view={view} isOffer={false} />;
}
