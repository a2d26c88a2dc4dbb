import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { Icon, type IconProps } from "@/ui-mobile/icons";
import { feedbackOf, slopFor } from "@/ui-mobile/press";
import { useKittenTheme } from "@/ui-mobile/theme";

const STAR_SIZE = 24;

interface StarRatingProps {
  maxStar: number;
  rating: number;
  /** Called with the index of the pressed star, starting at 0. */
  onPress?: (position: number) => void;
  /** Whether the stars only show a rating and can't be pressed. */
  disabled?: boolean;
  iconStyle?: IconProps["style"];
}

/** Stars that show a rating or let the learner give one. The rating is rounded down to whole stars. */
export function StarRating({ maxStar, rating, onPress, disabled, iconStyle }: StarRatingProps) {
  const { t } = useTranslation("product");
  const tintColor = useKittenTheme()["color-warning-500"];
  const stars = Array.from({ length: maxStar }, (_, position) => {
    const name = position < Math.floor(rating) ? iconConstants.starFill : iconConstants.star;
    // biome-ignore lint/suspicious/noArrayIndexKey: a star is identified by its position
    return <Icon key={position} name={name} style={[styles.star, { tintColor }, iconStyle]} />;
  });
  if (disabled)
    return (
      <View accessible role="img" aria-label={`${rating} / ${maxStar}`} style={styles.row}>
        {stars}
      </View>
    );
  return (
    <View role="radiogroup" aria-label={t("rating")} style={styles.row}>
      {stars.map((star, position) => (
        <Pressable
          key={star.key}
          role="radio"
          aria-checked={rating === position + 1}
          aria-label={`${position + 1} / ${maxStar}`}
          hitSlop={{ top: slopFor(STAR_SIZE), bottom: slopFor(STAR_SIZE) }}
          onPress={() => onPress?.(position)}
          style={feedbackOf}
        >
          {star}
        </Pressable>
      ))}
    </View>
  );
}

interface RatingRowProps {
  rating?: number | string | null;
  leftText?: ReactNode;
  rightText?: ReactNode;
  /** Height of the stars. */
  height?: number;
}

/** Five stars that show a rating, between two texts. */
export const RatingRow = ({ rating, leftText, rightText, height = STAR_SIZE }: RatingRowProps) => (
  <View style={styles.row}>
    {leftText}
    <StarRating disabled maxStar={5} rating={Number(rating) || 0} iconStyle={{ width: height, height }} />
    {rightText}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  star: { width: STAR_SIZE, height: STAR_SIZE },
});
