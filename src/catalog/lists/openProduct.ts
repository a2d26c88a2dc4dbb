import { navigate } from "@/navigation";
import type { CourseDetails } from "../models/products";
import { productTarget } from "../products/productTarget";

/** Leads to a product from a list of what the learner has. */
export function openProduct(id: number, product: CourseDetails): void {
  const target = productTarget({ courseType: product.courseType, id, product, offersEndedAgain: true });
  if (target) navigate(target.screen, target.params);
}
