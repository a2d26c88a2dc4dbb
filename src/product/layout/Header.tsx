import type { CourseDetails } from "@/courses";
import { ProductHeader } from "@/ui-mobile/product-page";
import type { ProductPageData } from "../page/model";

interface HeaderProps {
  data: ProductPageData;
  product: CourseDetails | null;
  /** How the product is rated stands elsewhere, too. */
  hasRating?: boolean;
}

export const Header = ({ data, product, hasRating = true }: HeaderProps) => (
  <ProductHeader
    data={{
      schoolPricingModel: data.schoolPricingModel,
      courseDetails: product,
      isCoursePurchased: data.courseAccessData.isCoursePurchased,
      coursePricing: data.courseData.coursePricing,
      courseReviewData: hasRating ? data.courseReviewData : null,
    }}
  />
);
