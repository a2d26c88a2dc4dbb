export { CourseMoreView } from "./features/CourseMoreView";
export { courseWays } from "./features/courseWays";
export { useStoredFile } from "./files/useStoredFile";
export { useRedrawAt } from "./layout/useRedrawAt";
export { buyInPhoneStore } from "./page/purchase";
export { usePaymentCallbacks, usePurchase } from "./page/usePurchase";
export { useReviewLinks } from "./reviews/useReviewLinks";
