import { navigatorScreens } from "@/core/constants";
import { readWritten, writeTyped } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { close } from "@/navigation";
import { useKeptForm } from "@/ui-mobile/calls";
import { Snackbar } from "@/ui-mobile/overlay";
import type { ReviewProps } from "../reviews/models";

interface Entered {
  stars?: number;
  typed?: string;
}

const nothing: Entered = {};

/** The learner's own review is always the first in the list. */
const ownReviewOf = ({ reviewData }: ReviewProps["data"]) =>
  reviewData?.isCurrentUserReviewed ? reviewData.allReviews?.[0] : undefined;

/**
 * Rating and text of the review form. Until the learner enters something, the form shows the learner's earlier
 * review, even if that review arrives after the page was opened.
 */
export function useReviewForm({ data, callbacks }: ReviewProps) {
  const { t } = useTranslation("product");
  const own = ownReviewOf(data);
  const ownStars = Math.floor(Number(own?.rating)) || 0;
  const ownText = readWritten(own?.comment);
  const isEdit = Boolean(own?.rating && own.comment);
  const tell = (refusal = "") => Snackbar.show(refusal || t(isEdit ? "changesSaved" : "reviewAdded"));
  const { first, written, write, ...kept } = useKeptForm({
    key: `reviewBundle:draft:${data.reviewedId}`,
    begun: nothing,
    of: own && JSON.stringify([own.comment, own.rating]),
    send: ({ stars, typed }) => {
      // An earlier rating with half a star is kept unless the learner presses a star.
      const rating = stars ?? (own?.rating || data.chosenStars);
      const comment = writeTyped(typed ?? ownText, own?.comment);
      return callbacks.onSubmitReview(data.sharedUserName, own?.reviewId, comment, rating);
    },
    finish: () => {
      tell();
      close(navigatorScreens.ADD_REVIEW);
    },
    tell,
  });
  const { stars, typed } = written;
  const rating = stars ?? (ownStars || data.chosenStars);
  const text = typed ?? ownText;
  const enter = (change: Entered) => {
    kept.forgetRefusal();
    write(change);
  };
  return {
    ...kept,
    isEdit,
    rating,
    text,
    /** Default value of the text field. An earlier review that loads late doesn't replace a typed text. */
    prefilled: first.typed ?? (typed === undefined ? ownText : undefined),
    isChanged: isEdit ? rating !== ownStars || text !== ownText : rating > 0 || text !== "",
    enter,
  };
}
