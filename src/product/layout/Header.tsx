/*
 * Maps the page's data to the props of `ProductHeader`. `hasPrice` and `hasRating` hide a part by
 * passing null for its data. The product is passed separately, so it can differ from the course in
 * `data.courseData`.
 */
import type { CourseDetails } from "@/courses";
import { ProductHeader } from "@/ui-mobile/product-page";
import type { ProductPageData } from "../page/model";

interface HeaderProps {
  data: ProductPageData;
  product: CourseDetails | null;
  hasPrice?: boolean;
  /** False if the page shows the rating elsewhere. */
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
