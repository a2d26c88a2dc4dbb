export { RatingBar, RatingSummary } from "./RatingSummary";
export { type Review, ReviewCard, type TextHelpers } from "./ReviewCard";
export { dayOf, ReviewHead } from "./ReviewHead";
export { RatingRow, StarRating } from "./StarRating";
