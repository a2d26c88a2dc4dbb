/*
 * Renders the shared customer course layout with `isOffer` off, handing over all props as `view`.
 */
import type { ProductViewProps } from "../page/model";
import { CustomerCourse } from "./CustomerCourse";

export default function CustomerCourseDashboard(view: ProductViewProps) {
  return <CustomerCourse view={view} isOffer={false} />;
}
