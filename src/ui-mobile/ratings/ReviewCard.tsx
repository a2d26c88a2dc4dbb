/*
 * Shows one review as a card: a `ReviewHead` with the author, stars and date, and the comment
 * below it. The card formats the date and turns its flags into the props of `ReviewHead`, which
 * decides what is visible.
 */
import { StyleSheet } from "react-native";
import { iconConstants } from "@/assets";
import { readWritten, type TimeValue } from "@/core/utils";
import { CardBase, type CardBaseProps } from "@/ui-mobile/cards";
import { Text } from "@/ui-mobile/text";
import { formatReviewDate, ReviewHead } from "./ReviewHead";

/**
 * The card doesn't read `approvedStatus`. Whoever renders it has to derive `showApprovalPending`
 * from it.
 */
export interface Review {
  reviewId: number;
  createdAt: TimeValue;
  /** The text as the server stores it. It can contain HTML tags. */
  comment: string;
  rating: number | string;
  userName: string;
  profilePhoto?: string | null;
  /** 0 until the school has approved the review. */
  approvedStatus: number;
}

export interface TextHelpers {
  StripHTML: (text: string) => string;
  decodeServerData: (text: string) => string | null | undefined;
}

interface ReviewCardProps extends Partial<TextHelpers>, Pick<CardBaseProps, "appearance" | "containerStyle"> {
  reviewData: Review;
  /**
   * Has no visible effect without `showApprovalPending`, because `ReviewHead` shows the icon only
   * for pending reviews.
   */
  showEdit?: boolean;
  showApprovalPending?: boolean;
  /** Maximum number of lines of the review. By default, the whole review is shown. */
  numberOfLinesInReview?: number;
  /**
   * Without this handler, the card is disabled.
   */
  onPress?: () => unknown;
}

export function ReviewCard(props: ReviewCardProps) {
  const { reviewData: review, appearance = "elevated", containerStyle, onPress } = props;
  // If no text remains, the `Text` is left out altogether, so its top margin doesn't leave a gap
  // below the head.
  const comment = readWritten(review.comment);
  return (
    <CardBase
      appearance={appearance}
      containerStyle={containerStyle}
      onPress={onPress}
      disabled={!onPress}
      style={styles.body}
    >
      <ReviewHead
        name={review.userName}
        photo={review.profilePhoto}
        rating={review.rating}
        day={formatReviewDate(review.createdAt)}
        isPending={props.showApprovalPending}
        icon={props.showEdit ? iconConstants.edit : undefined}
      />
      {comment ? (
        <Text numberOfLines={props.numberOfLinesInReview} style={styles.comment}>
          {comment}
        </Text>
      ) : null}
    </CardBase>
  );
}

const styles = StyleSheet.create({ body: { borderWidth: 0 }, comment: { marginTop: 12 } });
