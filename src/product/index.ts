export { type CourseMoreCallbacks, type CourseMoreData, CourseMoreView } from "./features/CourseMoreView";
export { validityText } from "./features/validity";
export { useReviewLinks } from "./reviews/useReviewLinks";
