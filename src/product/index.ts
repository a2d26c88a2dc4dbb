export { type CourseMoreCallbacks, type CourseMoreData, CourseMoreView } from "./features/CourseMoreView";
export { courseWays } from "./features/courseWays";
export { validityText } from "./features/validity";
export { useReviewLinks } from "./reviews/useReviewLinks";
