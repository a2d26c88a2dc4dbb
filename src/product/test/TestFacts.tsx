import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { formatDate, twoDigits } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { StatusIcon } from "@/ui-mobile/icons";
import { CountDownToLive } from "@/ui-mobile/product-page";
import { ProductStatsBoard } from "@/ui-mobile/test-series";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { PointList } from "../layout/PointList";
import type { ProductViewProps } from "../page/model";
import type { TestNow } from "./useTest";

const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Text category="p1" style={styles.label}>
      {label}
    </Text>
    {children}
  </View>
);

/** A dot in the colour of the state, or a calendar while the test lies ahead. */
function StatusSign({ now }: { now: TestNow }) {
  const colors = useKittenTheme();
  if (now.startsAt) return <StatusIcon name={iconConstants.calendar} color={colors["color-basic-900"]} />;
  const backgroundColor = colors[now.isExpired ? "color-danger-500" : "color-success-500"];
  return <View style={[styles.dot, { backgroundColor }]} />;
}

/** Whether a test can be taken, from when and until when, and how often. */
export function TestState({ now }: { now: TestNow }) {
  const { t } = useTranslation("product");
  const attempts = now.test?.maxRetakesAllowed ?? 0;
  return (
    <View style={styles.column}>
      {now.statusText ? (
        <Row label="Status">
          <StatusSign now={now} />
          <Text category="s1">{now.statusText}</Text>
        </Row>
      ) : null}
      {now.startsAt ? (
        <Row label={t("countDownToLive")}>
          <StatusIcon name={iconConstants.timer} />
          <CountDownToLive includeSeconds start={now.startsAt} timeOver={now.onStart} />
        </Row>
      ) : null}
      {attempts > 0 && (
        <Row label={t("maxAttempts")}>
          <Text category="s1">{twoDigits(attempts)}</Text>
        </Row>
      )}
      {now.closesAt ? (
        <Text category="p2" status="secondary">
          {`${t("common:endsOn")} ${formatDate(now.closesAt, "MMM Do YY")} at ${formatDate(now.closesAt, "hh:mm a")}`}
        </Text>
      ) : null}
    </View>
  );
}

/** Marks, time and questions side by side. */
export function TestStats({ now, helper }: { now: TestNow; helper: ProductViewProps["helper"] }) {
  const { t } = useTranslation("product");
  const { totalMarks = 0, mockTestDuration = 0, totalQuestions = 0 } = now.test ?? {};
  return (
    <ProductStatsBoard
      value={{ one: totalMarks, two: mockTestDuration, three: totalQuestions }}
      labels={{ one: t("mark_plural"), three: t("common:question_plural") }}
      getDisplayTimeInMinSec={helper.getDisplayTimeInMinSec}
    />
  );
}

/** The same below each other, as far as there is something to say. */
export function TestIncludes({ now }: { now: TestNow }) {
  const { t } = useTranslation("product");
  const { totalMarks = 0, mockTestDuration = 0, totalQuestions = 0 } = now.test ?? {};
  const points = [
    { text: t("mark_plural"), value: totalMarks },
    { text: t("common:minute_plural"), value: mockTestDuration },
    { text: t("common:question_plural"), value: totalQuestions },
  ];
  return <PointList title={t("thisCourseIncludes")} points={points.filter(({ value }) => value)} />;
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  label: { flex: 1 },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
