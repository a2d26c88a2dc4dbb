/*
 * Renders the shared customer course layout with `isOffer` on, handing over all props as `view`.
 */
import type { ProductViewProps } from "../page/model";
import { CustomerCourse } from "./CustomerCourse";

export default function CustomerCourseSalesPage(view: ProductViewProps) {
  return <CustomerCourse view={view} isOffer={true} />;
}
