import type { ProductViewProps } from "../page/model";
import { CustomerBundle } from "./CustomerBundle";

/** Page that sells a bundle, in the `tessilQuarn` layout. */
export default function CustomerBundleSalesPage(view: ProductViewProps) {
  return <CustomerBundle view={view} isOffer={true} />;
}
