export { CountDownToLive, type CountDownToLiveProps, remainingText } from "./CountDownToLive";
export { CourseContentMeta, type CourseContentMetaProps } from "./CourseContentMeta";
export { getWebViewCourseDescription } from "./descriptionPage";
export { Faq, type FaqProps } from "./Faq";
export { LabelActionRow } from "./LabelActionRow";
export { type Author, ProductAuthors, type ProductAuthorsProps } from "./ProductAuthors";
export {
  LessonDescription,
  ProductDescription,
  type ProductDescriptionProps,
} from "./ProductDescription";
export { ProductReviews, type ProductReviewsProps } from "./ProductReviews";
export { SectionHeaderWithSearch, type SectionHeaderWithSearchProps } from "./SectionHeaderWithSearch";
export { getWebViewPage } from "./videoPage";
