/*
 * Draws a review as a card with an optional head and the comment below it, both in the list and in
 * the dialog. The card acts as a button only if it gets `onPress`; without it, the card is
 * disabled and has no button role.
 */
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { iconConstants } from "@/assets";
import { ReviewHead } from "@/ui-mobile/ratings";
import { Text } from "@/ui-mobile/text";

interface ReviewListCardProps {
  name: string;
  /** Date of the review, already formatted. */
  time: string;
  rating: number | string;
  comment: string;
  profileImageSrc?: string | null;
  showEdit?: boolean;
  showApprovalPending?: boolean;
  /** Whether to show only the comment. */
  smallCard?: boolean;
  showFullText?: boolean;
  /**
   * Limits the comment's lines, but has no effect together with `showFullText`. Without either of
   * them the comment isn't cut.
   */
  noOfLines?: number;
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

export function ReviewListCard(props: ReviewListCardProps) {
  const { onPress, comment } = props;
  return (
    <Pressable
      role={onPress && "button"}
      disabled={!onPress}
      onPress={() => onPress?.()}
      style={[styles.card, props.containerStyle]}
    >
      {!props.smallCard && (
        <ReviewHead
          name={props.name}
          photo={props.profileImageSrc}
          rating={props.rating}
          day={props.time}
          isPending={props.showApprovalPending}
          icon={props.showEdit ? iconConstants.ellipsis : undefined}
        />
      )}
      {comment ? (
        <Text numberOfLines={props.showFullText ? undefined : props.noOfLines}>{comment}</Text>
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({ card: { padding: 16, gap: 12 } });
