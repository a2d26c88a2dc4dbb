/*
 * Shows the average rating beside a column of bars, one for each entry of `ratingsPercent`.
 * `RatingSummary` walks through the entries and hands each percentage to a `RatingBar`, which
 * draws the star count, a star and a `ProgressBar`. Nothing is calculated or rounded here, so the
 * average and the percentages must arrive ready for display.
 */
import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { Icon } from "@/ui-mobile/icons";
import { ProgressBar } from "@/ui-mobile/loading";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";

interface RatingBarProps {
  /** The number of stars. */
  number: number;
  /**
   * Passed to `ProgressBar` unchanged.
   */
  percentage: number;
}

/** The percentage of all ratings that have this number of stars. */
export function RatingBar({ number, percentage }: RatingBarProps) {
  const tintColor = useKittenTheme()["color-warning-500"];
  return (
    <View style={styles.bar}>
      <Text category="c1" style={styles.number}>
        {number}
      </Text>
      <Icon name={iconConstants.starFill} style={{ width: 12, height: 12, tintColor }} />
      <View style={styles.track}>
        <ProgressBar
          status="primary"
          name={`${number} / 5`}
          percentage={percentage}
          supportTextAlignment="none"
        />
      </View>
    </View>
  );
}

interface RatingSummaryProps {
  /** The average rating. */
  rating: number | string;
  /** The percentage of ratings for each number of stars, in the order from five stars to one. */
  ratingsPercent: Readonly<Record<string, number>>;
}

/**
 * The label comes from an entry's position, not from its key: the first entry gets 5 - 0 = 5 stars
 * and the fifth gets 5 - 4 = 1. JavaScript lists integer-like keys in ascending order, whatever
 * the order of insertion, so the order from five to one depends on keys that aren't plain numbers.
 */
export function RatingSummary({ rating, ratingsPercent }: RatingSummaryProps) {
  const { t } = useTranslation("product");
  return (
    <View style={styles.summary}>
      <View style={styles.average}>
        <Text category="h1" status="primary">
          {rating}
        </Text>
        <Text category="c1" appearance="hint">
          {t("outOfFive")}
        </Text>
      </View>
      <View style={styles.bars}>
        {Object.entries(ratingsPercent).map(([stars, percentage], position) => (
          <RatingBar key={stars} number={5 - position} percentage={percentage} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { flexDirection: "row", alignItems: "center", gap: 24 },
  average: { alignItems: "center" },
  bars: { flex: 1, gap: 4 },
  bar: { flexDirection: "row", alignItems: "center", gap: 4 },
  number: { width: 10, textAlign: "right" },
  track: { flex: 1, marginLeft: 4 },
});
