import type { ProductViewProps } from "../page/model";
import { CustomerBundle } from "./CustomerBundle";

/** Offers a bundle in one customer's layout. */
export default function CustomerBundleSalesPage(view: ProductViewProps) {
  return <CustomerBundle view={view} isOffer={true} />;
}
