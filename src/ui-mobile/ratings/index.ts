export { RatingBar, RatingSummary } from "./RatingSummary";
export { type Review, ReviewCard, type TextHelpers } from "./ReviewCard";
export { formatReviewDate, ReviewHead } from "./ReviewHead";
export { RatingRow, StarRating } from "./StarRating";
