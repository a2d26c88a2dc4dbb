import type { ProductViewProps } from "../page/model";
import { CustomerBundle } from "./CustomerBundle";

/** Page that sells a bundle, in `tessilQuarn`, the alternative layout that a school can select. */
export default function CustomerBundleSalesPage(view: ProductViewProps) {
  return <CustomerBundle view={view} isOffer={true} />;
}
