import { useState } from "react";
import { readWritten, writeTyped } from "@/core/utils";
import type { ReviewProps } from "../reviews/models";

/** The reader's own review, which stands first. */
export const ownReviewOf = ({ reviewData }: ReviewProps["data"]) =>
  reviewData?.isCurrentUserReviewed ? reviewData.allReviews?.[0] : undefined;

/**
 * The stars and the text of a review. Until something is entered they are those of the learner's own review, also when
 * that arrives after the page was opened.
 */
export function useReviewForm({ data }: ReviewProps) {
  const [stars, setStars] = useState<number>();
  const [typed, setTyped] = useState<string>();
  const own = ownReviewOf(data);
  const ownStars = Math.floor(Number(own?.rating)) || 0;
  const ownText = readWritten(own?.comment);
  const rating = stars ?? (ownStars || data.chosenStars);
  const text = typed ?? ownText;
  const isEdit = Boolean(own?.rating && own.comment);
  return {
    own,
    isEdit,
    rating,
    text,
    /** As the platform keeps it. */
    comment: writeTyped(text, own?.comment),
    /** Half a star of an earlier review stays, unless a star was pressed. */
    exactRating: stars ?? (own?.rating || rating),
    /** For a field that keeps its text itself: what was typed is never replaced. */
    prefilled: typed === undefined ? ownText : undefined,
    isChanged: isEdit ? rating !== ownStars || text !== ownText : rating > 0 || text !== "",
    setStars,
    setTyped,
  };
}
