/*
 * Shows a product's description through `ProductDescription`, or nothing if the short description
 * is missing or empty, even if a full description exists.
 */
import type { CourseDetails } from "@/courses";
import { ProductDescription } from "@/ui-mobile/product-page";

interface DescriptionProps {
  product: CourseDetails;
  heading?: boolean;
}

export const Description = ({ product, heading }: DescriptionProps) =>
  product.courseShortDescription ? (
    <ProductDescription
      heading={heading}
      string={product.courseShortDescription}
      fullDescription={product.courseDescription}
    />
  ) : null;
