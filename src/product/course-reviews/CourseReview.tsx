/*
 * Lists the reviews of a product and opens a pending one in a dialog. The page holds the dialog's
 * state: `index` selects the review, `isOpen` shows it, and `deletion` tracks the delete request.
 * `drawReview` draws each row for `ReviewList` and sets the first two on a press. Buyers who
 * haven't written a review yet get a bar with a button to add one.
 */
import { useState } from "react";
import { View } from "react-native";
import { readWritten } from "@/core/utils";
import type { SetReviewsData } from "@/courses";
import { useTranslation } from "@/i18n";
import { useBackKey } from "@/navigation";
import { ActionBar } from "@/ui-mobile/action-bar";
import { useSending } from "@/ui-mobile/calls";
import { Layout } from "@/ui-mobile/layout";
import { Divider } from "@/ui-mobile/loading";
import { Snackbar } from "@/ui-mobile/overlay";
import { formatReviewDate } from "@/ui-mobile/ratings";
import { Button } from "@/ui-mobile/text";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import type { ReviewProps } from "../reviews/models";
import { ReviewList } from "../reviews/ReviewList";
import { ReviewDetailsModal } from "./ReviewDetailsModal";
import { ReviewListCard } from "./ReviewListCard";

/** All reviews of a product. The learner's own review comes first. */
export function CourseReview(props: ReviewProps) {
  const { data, callbacks } = props;
  const { t } = useTranslation("product");
  const [index, setIndex] = useState(0);
  const [isOpen, setOpen] = useState(false);
  const { allReviews = [], isCurrentUserReviewed, totalMatchedRecords = 0 } = data.reviewData ?? {};
  // Relies on the learner's own review being the first in the list. It stays undefined if the list
  // is empty, even when the flag is set.
  const own = isCurrentUserReviewed ? allReviews[0] : undefined;
  // The strict comparison matters: the flag is undefined until the review data is there, and the
  // button shouldn't appear before it is known that the learner has no review.
  const mayReview = data.sharedUserId && isCurrentUserReviewed === false && data.isUserPurchased;
  const close = () => setOpen(false);
  const deletion = useSending(
    () =>
      callbacks.onHandleDeleteReview(
        data.sharedUserName,
        own?.reviewId,
        readWritten(own?.comment),
        own?.rating ?? 0,
      ),
    () => {
      Snackbar.show(t("reviewDeleted"));
      close();
    },
  );
  // The back key closes an open dialog first and leaves the page only when none is open. Returning
  // true follows React Native's convention for a key press that has been handled.
  useBackKey(() => {
    if (isOpen) close();
    else callbacks.goBack();
    return true;
  });
  // Only a review that waits for approval (status 0) reacts to a press. The others are already
  // shown in full in the list.
  const drawReview = (review: SetReviewsData, place: number) => {
    const isPending = review.approvedStatus === 0;
    const open = () => {
      setIndex(place);
      setOpen(true);
    };
    return (
      <View>
        <ReviewListCard
          showFullText
          name={review.userName}
          time={formatReviewDate(review.createdAt)}
          rating={review.rating}
          comment={readWritten(review.comment)}
          profileImageSrc={review.profilePhoto}
          showEdit={isCurrentUserReviewed && place === 0}
          showApprovalPending={isPending}
          onPress={isPending ? open : undefined}
        />
        <Divider />
      </View>
    );
  };
  return (
    <Layout level="4" style={{ flex: 1 }}>
      <TopNavBar
        responsive
        alignment="center"
        title={t("reviewsCount", { count: totalMatchedRecords })}
        navigationAction={callbacks.goBack}
      />
      <View style={{ flex: 1 }}>
        <ReviewList
          record={data.reviewData}
          reviewedId={data.courseId || data.bundleId}
          onLoadMoreReviews={callbacks.onLoadMoreReviews}
          drawReview={drawReview}
        />
      </View>
      {mayReview ? (
        <>
          <View>
            <Divider variant="full-bleed" />
          </View>
          <ActionBar
            column="text"
            accessoryRight={() => (
              <Button size="small" text={t("rateUs").toUpperCase()} onPress={callbacks.goToAddReview} />
            )}
          />
        </>
      ) : null}
      <ReviewDetailsModal
        isVisible={isOpen}
        item={allReviews[index]}
        isCurrentUser={index === 0 && Boolean(own)}
        onCancel={close}
        onAccept={() => {
          callbacks.goToAddReview();
          close();
        }}
        deletion={deletion}
      />
    </Layout>
  );
}
