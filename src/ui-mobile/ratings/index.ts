export { RatingBar, RatingSummary } from "./RatingSummary";
export { type Review, ReviewCard, type TextHelpers } from "./ReviewCard";
export { dayOf } from "./ReviewHead";
export { ReviewListCard } from "./ReviewListCard";
export { RatingRow, StarRating } from "./StarRating";
