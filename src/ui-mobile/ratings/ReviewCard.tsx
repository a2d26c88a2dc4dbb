import { StyleSheet } from "react-native";
import { iconConstants } from "@/assets";
import { readWritten, type TimeValue } from "@/core/utils";
import { CardBase, type CardBaseProps } from "@/ui-mobile/cards";
import { Text } from "@/ui-mobile/text";
import { dayOf, ReviewHead } from "./ReviewHead";

/** What the views read of a review. */
export interface Review {
  reviewId: number;
  createdAt: TimeValue;
  /** As the platform keeps it, perhaps with tags. */
  comment: string;
  rating: number | string;
  userName: string;
  profilePhoto?: string | null;
  /** 0 while the school has yet to approve it. */
  approvedStatus: number;
}

/** What templates with reviews are given to make a plain text of other things that the platform keeps. */
export interface TextHelpers {
  StripHTML: (text: string) => string;
  decodeServerData: (text: string) => string | null | undefined;
}

interface ReviewCardProps extends Partial<TextHelpers>, Pick<CardBaseProps, "appearance" | "containerStyle"> {
  reviewData: Review;
  showEdit?: boolean;
  showApprovalPending?: boolean;
  /** Without a limit all of it shows. */
  numberOfLinesInReview?: number;
  onPress?: () => unknown;
}

/** What a learner says about a product. */
export function ReviewCard(props: ReviewCardProps) {
  const { reviewData: review, appearance = "elevated", containerStyle, onPress } = props;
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
        day={dayOf(review.createdAt)}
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
