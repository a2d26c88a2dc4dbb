import type { ReactElement } from "react";
import { retryOf } from "@/core/app-state";
import { fetchStatus } from "@/core/constants";
import type { SetReviewDetails, SetReviewsData } from "@/courses";
import { useTranslation } from "@/i18n";
import { ListView, type ListViewProps } from "@/ui-mobile/lists";
import { Loading } from "@/ui-mobile/loading";
import { EmptyComponent, ErrorComponent } from "@/ui-mobile/states";
import type { ReviewProps } from "./models";

type Passed = "ListHeaderComponent" | "contentContainerStyle" | "onScroll";

interface ReviewListProps extends Pick<ListViewProps<SetReviewsData>, Passed> {
  record: SetReviewDetails | null | undefined;
  /** Id of the reviewed product, or 0 for the school. */
  reviewedId: number;
  onLoadMoreReviews: ReviewProps["callbacks"]["onLoadMoreReviews"];
  drawReview: (review: SetReviewsData, index: number) => ReactElement;
}

/**
 * A list of reviews that loads the next page when the learner scrolls to its end. Loaded reviews stay visible even if a
 * later request is pending or has failed.
 */
export function ReviewList({ record, reviewedId, onLoadMoreReviews, drawReview, ...list }: ReviewListProps) {
  const { t } = useTranslation("product");
  if (!record?.allReviews)
    return record?.fetchStatus === fetchStatus.FAILED ? (
      <ErrorComponent errorBody={record.error?.errorMessage} refresh={retryOf(record.error)} />
    ) : (
      <Loading status="primary" />
    );
  const { currentPage = 0, totalMatchedPages: totalPages = 0 } = record;
  return (
    <ListView
      {...list}
      data={record.allReviews}
      keyExtractor={({ reviewId }) => String(reviewId)}
      ListEmptyComponent={<EmptyComponent title={t("noReviewsYet")} />}
      renderItem={({ item, index }) => drawReview(item, index)}
      pages={{
        current: currentPage,
        total: totalPages,
        isLoading: record.fetchStatus === fetchStatus.IN_PROGRESS,
        ask: () => onLoadMoreReviews({ currentPage, totalPages, courseId: reviewedId }),
      }}
    />
  );
}
