/*
 * Shows the learner's results across a test series in two cards: the average score with a button
 * for the analytics, and the number of completed tests above a progress bar. Nothing is calculated
 * here, so the caller has to pass values that agree with each other.
 */
import { StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { Divider, ProgressBar } from "@/ui-mobile/loading";
import { Button, Card, Text } from "@/ui-mobile/text";

export interface TestSeriesAnalyticsProps {
  /** The learner's average result in percent, or "NA" before the first result. */
  average: string;
  /** How much of the series the learner has completed, in percent. */
  completion: number;
  /**
   * Used only for the text. The bar goes by `completion`, so 3 of 12 tests fill a quarter of it
   * only if `completion` is 25.
   */
  counts: { totalTestCount: number; completedTestCount: number };
  onHandleTestSeriesStatsButton: () => void;
}

/**
 * An average of "72" is shown as "72%". Only the exact text "NA" is shown without the percent
 * sign. While `completion` is 0, the analytics button is disabled.
 */
export function TestSeriesAnalytics(props: TestSeriesAnalyticsProps) {
  const { average, completion, counts, onHandleTestSeriesStatsButton } = props;
  const { t } = useTranslation("product");
  return (
    <View style={styles.column}>
      <Card disabled>
        <View style={styles.card}>
          <Text category="h6">{t("overAllPerformanceAnalytics")}</Text>
          <Text category="p2" appearance="hint">
            {t("overAllAverageScore")}
          </Text>
          <Divider variant="full-bleed" />
          <Text category="h3" style={styles.average}>
            {average === "NA" ? average : `${average}%`}
          </Text>
          <Button
            size="small"
            text={t("viewAnalytics").toUpperCase()}
            disabled={completion === 0}
            style={styles.button}
            onPress={onHandleTestSeriesStatsButton}
          />
        </View>
      </Card>
      <Card disabled>
        <View style={styles.card}>
          <Text category="s2">
            {`${counts.completedTestCount} of ${counts.totalTestCount} Tests Completed`}
          </Text>
          <ProgressBar
            percentage={completion}
            statusForCompletion="success"
            supportText={`${completion} %`}
            supportTextAlignment="left"
          />
        </View>
      </Card>
    </View>
  );
}

/**
 * `alignSelf` keeps the button at its own width, because a column stretches its children by
 * default.
 */
const styles = StyleSheet.create({
  column: { gap: 12 },
  card: { gap: 8 },
  average: { textAlign: "center" },
  button: { alignSelf: "center" },
});
