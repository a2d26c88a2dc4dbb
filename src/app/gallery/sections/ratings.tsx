/*
 * Shows stars that can be pressed, a read-only row, a rating summary and a review awaiting
 * approval. Only the pressable stars keep state; the review is fixed data, with its HTML and
 * decoding helpers passed in as props.
 */
import { useState } from "react";
import { decodeServerData, StripHTML } from "@/core/utils";
import { Toast } from "@/ui-mobile/overlay";
import { RatingRow, RatingSummary, ReviewCard, StarRating } from "@/ui-mobile/ratings";
import type { GallerySection } from "../section";

function Stars() {
  const [stars, setStars] = useState(2);
  // The callback reports a position counted from zero while the rating counts from one, so
  // position 3 sets 4 stars.
  return <StarRating maxStar={5} rating={stars} onPress={(position) => setStars(position + 1)} />;
}

/**
 * Holds markup on purpose of the StripHTML prop, which the card receives along with the raw text.
 */
const comment =
  "<p>Every lesson ends where the <b>next walk</b> begins. My boots have never been this wet.</p>";
const review = {
  reviewId: 1,
  createdAt: "2026-03-05",
  comment,
  rating: 4.5,
  userName: "ingrid solheim",
  approvedStatus: 0,
};

/**
 * The summary's figures fit together: the shares add up to 100, and 5 × 0.50 + 4 × 0.30 + 3 × 0.13
 * + 1 × 0.07 is 4.16, shown as 4.2. Change them together.
 */
export const ratings: GallerySection = {
  title: "Ratings",
  specimens: [
    { name: "To be pressed", show: Stars },
    { name: "To be read", show: <RatingRow rating={3.5} height={16} /> },
    {
      name: "What an average is made of",
      isWide: true,
      show: <RatingSummary rating={4.2} ratingsPercent={{ five: 50, four: 30, three: 13, two: 0, one: 7 }} />,
    },
    {
      name: "An own review that waits for approval",
      isWide: true,
      show: (
        <ReviewCard
          showEdit
          showApprovalPending
          reviewData={review}
          numberOfLinesInReview={4}
          StripHTML={StripHTML}
          decodeServerData={decodeServerData}
          onPress={() => Toast.showToast("Change it")}
        />
      ),
    },
  ],
};
