import type { ProductViewProps } from "../page/model";
import { CustomerBundle } from "./CustomerBundle";

/** Page for learners who have the bundle, in `tessilQuarn`, the alternative layout that a school can select. */
export default function CustomerBundleDashboard(view: ProductViewProps) {
  return <CustomerBundle view={view} isOffer={false} />;
}
