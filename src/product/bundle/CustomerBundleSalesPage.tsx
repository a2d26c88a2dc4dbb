import type { ProductViewProps } from "../page/model";
import { CustomerBundle } from "./CustomerBundle";

/** Sells a bundle, in the layout for a single customer. */
export default function CustomerBundleSalesPage(view: ProductViewProps) {
  return <CustomerBundle view={view} isOffer={true} />;
}
