/*
 * Asks the learner to rate a course, either by pressing a star or by following a link to write a
 * review. Both ways end in `onHandleAddReview`, and nothing is stored here: the rating passed to
 * the stars stays 0, so the caller has to take over from the press.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { StarRating } from "@/ui-mobile/ratings";
import { Text, type TextProps } from "@/ui-mobile/text";

export interface TitleLook {
  titleCategory?: TextProps["category"];
  titleStyle?: TextProps["style"];
}

interface WriteReviewProps extends TitleLook {
  /** Called with the number of stars that the learner pressed, or with null for the link "Write a review". */
  onHandleAddReview: (stars: number | null) => unknown;
}

/**
 * The star's `position` counts from 0, so a press on the third star arrives as 2 and is reported
 * as 3. Null can't be confused with a number of stars, as the lowest one is 1.
 */
export function WriteReview({ onHandleAddReview, titleCategory = "h6", titleStyle }: WriteReviewProps) {
  const { t } = useTranslation("product");
  return (
    <View style={styles.prompt}>
      <Text category={titleCategory} style={titleStyle} role="heading">
        {t("rateThisCourse")}
      </Text>
      <Text appearance="hint">{t("howWouldYouLikeThisCourse")}</Text>
      <StarRating
        maxStar={5}
        rating={0}
        iconStyle={styles.star}
        onPress={(position) => onHandleAddReview(position + 1)}
      />
      <Pressable role="link" hitSlop={8} onPress={() => onHandleAddReview(null)}>
        <Text category="s2" status="primary">
          {t("writeAReview").toUpperCase()}
        </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  prompt: { gap: 8, alignItems: "flex-start" },
  star: { width: 32, height: 32, marginRight: 8 },
});
