export { CountDownToLive, type CountDownToLiveProps, remainingText } from "./CountDownToLive";
export { CourseContentMeta, type CourseContentMetaProps } from "./CourseContentMeta";
export { CourseDetailsHeader, type CourseDetailsHeaderProps } from "./CourseDetailsHeader";
export { CoursePreview, type CoursePreviewProps } from "./CoursePreview";
export { CoursePreviewThumbnail, type CoursePreviewThumbnailProps } from "./CoursePreviewThumbnail";
export { getWebViewCourseDescription } from "./descriptionPage";
export { Faq, type FaqProps } from "./Faq";
export { LabelActionRow } from "./LabelActionRow";
export { type Author, ProductAuthors, type ProductAuthorsProps } from "./ProductAuthors";
export {
  LessonDescription,
  ProductDescription,
  type ProductDescriptionProps,
} from "./ProductDescription";
export { ProductHeader, type ProductHeaderProps } from "./ProductHeader";
export { chargedPrice, type PriceTagRecord, ProductPriceTag } from "./ProductPriceTag";
export { ProductReviews, type ProductReviewsProps } from "./ProductReviews";
export { SectionHeaderWithSearch, type SectionHeaderWithSearchProps } from "./SectionHeaderWithSearch";
export { SectionsPreview } from "./SectionsPreview";
export { getWebViewPage } from "./videoPage";
