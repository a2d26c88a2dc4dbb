import { useState } from "react";
import { View } from "react-native";
import { fetchStatus } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { useBackKey } from "@/navigation";
import { ActionBar } from "@/ui-mobile/action-bar";
import { useSending } from "@/ui-mobile/calls";
import { Layout } from "@/ui-mobile/controls";
import { ListView } from "@/ui-mobile/lists";
import { Divider, Loading } from "@/ui-mobile/loading";
import { Snackbar } from "@/ui-mobile/overlay";
import { dayOf, plainComment, type Review, ReviewListCard } from "@/ui-mobile/ratings";
import { EmptyComponent, ErrorComponent } from "@/ui-mobile/states";
import { Button } from "@/ui-mobile/text";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import type { ReviewProps } from "../reviews/models";
import { ReviewDetailsModal } from "./ReviewDetailsModal";

interface ReviewListProps extends ReviewProps {
  open: (index: number) => void;
}

function ReviewList({ data, callbacks, helper, open }: ReviewListProps) {
  const { t } = useTranslation("product");
  const record = data.reviewData;
  if (!record?.allReviews)
    return record?.fetchStatus === fetchStatus.FAILED ? (
      <ErrorComponent errorBody={record.error?.errorMessage} />
    ) : (
      <Loading status="primary" />
    );
  const courseId = data.courseId || data.bundleId;
  const { currentPage = 0, totalMatchedPages: totalPages = 0 } = record;
  const drawReview = (review: Review, index: number) => {
    const isPending = review.approvedStatus === 0;
    return (
      <View>
        <ReviewListCard
          showFullText
          name={review.userName}
          time={dayOf(review.createdAt)}
          rating={review.rating}
          comment={plainComment(review.comment, helper)}
          profileImageSrc={review.profilePhoto}
          showEdit={record.isCurrentUserReviewed && index === 0}
          showApprovalPending={isPending}
          onPress={isPending ? () => open(index) : undefined}
        />
        <Divider />
      </View>
    );
  };
  return (
    <ListView
      data={record.allReviews}
      keyExtractor={({ reviewId }) => String(reviewId)}
      ListEmptyComponent={<EmptyComponent title={t("noReviewsYet")} />}
      renderItem={({ item, index }) => drawReview(item, index)}
      pages={{
        current: currentPage,
        total: totalPages,
        isLoading: record.fetchStatus === fetchStatus.IN_PROGRESS,
        ask: () => callbacks.onLoadMoreReviews({ currentPage, totalPages, courseId }),
      }}
    />
  );
}

/** All that learners say about a product, the reader's own review first. */
export function CourseReview(props: ReviewProps) {
  const { data, callbacks, helper } = props;
  const { t } = useTranslation("product");
  const [index, setIndex] = useState(0);
  const [isOpen, setOpen] = useState(false);
  const { allReviews = [], isCurrentUserReviewed, totalMatchedRecords = 0 } = data.reviewData ?? {};
  const own = isCurrentUserReviewed ? allReviews[0] : undefined;
  const mayReview = data.sharedUserId && isCurrentUserReviewed === false && data.isUserPurchased;
  const close = () => setOpen(false);
  const deletion = useSending(
    () =>
      callbacks.onHandleDeleteReview(
        data.sharedUserName,
        own?.reviewId,
        plainComment(own?.comment, helper),
        own?.rating ?? 0,
      ),
    () => {
      Snackbar.show(t("reviewDeleted"));
      close();
    },
  );
  useBackKey(() => {
    if (isOpen) close();
    else callbacks.goBack();
    return true;
  });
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
          {...props}
          open={(pressed) => {
            setIndex(pressed);
            setOpen(true);
          }}
        />
      </View>
      {mayReview ? (
        <>
          <View>
            <Divider variant="full-bleed" />
          </View>
          <ActionBar
            accessoryRight={() => (
              <Button size="small" text={t("rateUs").toUpperCase()} onPress={callbacks.goToAddReview} />
            )}
          />
        </>
      ) : null}
      <ReviewDetailsModal
        {...helper}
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
