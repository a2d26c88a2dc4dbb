import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { useAvailableWidth, useBeside } from "@/ui-mobile/column";
import { Loading } from "@/ui-mobile/loading";
import { RatingSummary, type Review, ReviewCard, type TextHelpers } from "@/ui-mobile/ratings";
import { Text } from "@/ui-mobile/text";
import { type TitleLook, WriteReview } from "./WriteReview";

export interface ReviewsRecord {
  /** The learner's own review comes first. */
  allReviews?: Review[];
  ratings?: object;
  isCurrentUserReviewed?: boolean;
}

export interface ProductReviewsProps extends TextHelpers, TitleLook {
  courseData?: { courseId: number } | null;
  /** The average rating. */
  rating: number | string;
  courseReviewData?: ReviewsRecord | null;
  isCourseReviewDataFetchInProgress: boolean;
  isCourseReviewFetchFailedOrEmptyData: boolean;
  isCoursePurchased: boolean;
  goToCourseReview: () => unknown;
  /** Called with the number of stars that the learner pressed, or with null for the link "Write a review". */
  onHandleAddReview: (stars: number | null) => unknown;
  onEditReview: (courseId: number, review: Review) => unknown;
}

const SHOWN = 4;
const MARGIN = 16;
const CARD_WIDTH = 360;
/** On a narrow screen, a card is narrower than the screen by this width, so that the next card is partly visible. */
const PEEK = 56;

/** The first reviews, side by side. Learners can edit their own review until the school has approved it. */
function Strip({ reviews, ...props }: ProductReviewsProps & { reviews: Review[] }) {
  const { courseData, onEditReview, StripHTML, decodeServerData } = props;
  const width = Math.min(CARD_WIDTH, useAvailableWidth() - PEEK);
  // The cards scroll to the screen's edges, across the page's margins.
  const margin = MARGIN + useBeside();
  return (
    <ScrollView
      horizontal
      // Most reviews contain nothing to focus, so the strip itself can be focused and scrolled with the arrow keys.
      tabIndex={0}
      showsHorizontalScrollIndicator={false}
      style={{ marginHorizontal: -margin }}
      contentContainerStyle={[styles.strip, { paddingHorizontal: margin }]}
    >
      {reviews.slice(0, SHOWN).map((review, index) => {
        const isPending = review.approvedStatus === 0;
        const isOwn = isPending && index === 0 && courseData;
        return (
          <ReviewCard
            key={review.reviewId}
            reviewData={review}
            {...{ StripHTML, decodeServerData }}
            numberOfLinesInReview={4}
            showApprovalPending={isPending}
            showEdit={Boolean(isOwn)}
            containerStyle={{ width }}
            onPress={isOwn ? () => onEditReview(courseData.courseId, review) : undefined}
          />
        );
      })}
    </ScrollView>
  );
}

export function ProductReviews(props: ProductReviewsProps) {
  const { courseReviewData, titleCategory, titleStyle, onHandleAddReview } = props;
  const { t } = useTranslation("product");
  if (props.isCourseReviewDataFetchInProgress) return <Loading size="medium" status="primary" />;
  if (props.isCourseReviewFetchFailedOrEmptyData) return null;
  const reviews = courseReviewData?.allReviews ?? [];
  const isAsked = !courseReviewData?.isCurrentUserReviewed && props.isCoursePurchased && props.courseData;
  if (!reviews.length) return isAsked ? <WriteReview onHandleAddReview={onHandleAddReview} /> : null;
  const hasSeveral = reviews.length > 1;
  return (
    <View style={styles.section}>
      <Text category={titleCategory ?? "h5"} style={[styles.title, titleStyle]} role="heading">
        {t("reviewsAndRatings")}
      </Text>
      {hasSeveral || reviews[0].approvedStatus === 1 ? (
        <RatingSummary
          rating={props.rating}
          ratingsPercent={{ ...courseReviewData?.ratings } as Record<string, number>}
        />
      ) : null}
      <Strip {...props} reviews={reviews} />
      {hasSeveral && (
        <Pressable role="link" hitSlop={12} onPress={() => props.goToCourseReview()} style={styles.link}>
          <Text category="s2" status="primary">
            {t("viewAllReviews").toUpperCase()}
          </Text>
        </Pressable>
      )}
      {isAsked ? <WriteReview {...{ onHandleAddReview, titleCategory, titleStyle }} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16 },
  title: { textTransform: "capitalize" },
  strip: { gap: 12, paddingVertical: 4 },
  link: { alignSelf: "flex-start" },
});
