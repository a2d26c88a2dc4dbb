import type { CourseDetails } from "@/courses";
import { ProductHeader } from "@/ui-mobile/product-page";
import type { ProductPageData } from "../page/model";

interface HeaderProps {
  data: ProductPageData;
  product: CourseDetails | null;
  /** What is sold here may be the bundle around the product. */
  hasPrice?: boolean;
  /** How the product is rated stands elsewhere, too. */
  hasRating?: boolean;
}

export const Header = ({ data, product, hasPrice = true, hasRating = true }: HeaderProps) => (
  <ProductHeader
    data={{
      schoolPricingModel: data.schoolPricingModel,
      courseDetails: product,
      isCoursePurchased: data.courseAccessData.isCoursePurchased,
      coursePricing: hasPrice ? data.courseData.coursePricing : null,
      courseReviewData: hasRating ? data.courseReviewData : null,
    }}
  />
);
