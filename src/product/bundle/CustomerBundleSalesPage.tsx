/*
 * Shows the bundle through CustomerBundle as an offer, with the overview before the content.
 */
import type { ProductViewProps } from "../page/model";
import { CustomerBundle } from "./CustomerBundle";

export default function CustomerBundleSalesPage(view: ProductViewProps) {
  return <CustomerBundle view={view} isOffer={true} />;
}
