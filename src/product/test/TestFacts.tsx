import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { capitaliseText, capitaliseWords, formatDate, type TimeValue, twoDigits } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { StatusIcon } from "@/ui-mobile/icons";
import { CountDownToLive, ProductStatsBoard } from "@/ui-mobile/product-page";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { PointList } from "../layout/PointList";
import type { ProductViewProps } from "../page/model";
import type { TestNow } from "./useTest";

const Label = ({ text }: { text: string }) => (
  <Text category="p1" style={styles.label}>
    {text}
  </Text>
);

/** A dot in the colour of the test's state, or a calendar icon if the test hasn't started. */
function StatusSign({ now }: { now: TestNow }) {
  const colors = useKittenTheme();
  if (now.startsAt) return <StatusIcon name={iconConstants.calendar} />;
  const backgroundColor = colors[now.isExpired ? "color-danger-500" : "color-success-500"];
  return <View style={[styles.dot, { backgroundColor }]} />;
}

const Countdown = ({ start }: { start: TimeValue }) => (
  <>
    <StatusIcon name={iconConstants.timer} />
    <CountDownToLive start={start} />
  </>
);

interface TestStateProps {
  now: TestNow;
  label?: string;
}

/** Whether and when a test can be taken, and the maximum number of attempts. */
export function TestState({ now, label }: TestStateProps) {
  const { t } = useTranslation("product");
  const attempts = now.test?.maxRetakesAllowed ?? 0;
  return (
    <View style={styles.column}>
      <View style={styles.row}>
        {label && <Label text={label} />}
        <StatusSign now={now} />
        <Text category="s1">{now.statusText}</Text>
      </View>
      {now.startsAt && (
        <View style={styles.row}>
          <Label text={t("countDownToLive")} />
          <Countdown start={now.startsAt} />
        </View>
      )}
      {attempts > 0 && (
        <View style={styles.row}>
          <Label text={t("maxAttempts")} />
          <Text category="s1">{twoDigits(attempts)}</Text>
        </View>
      )}
    </View>
  );
}

/** Whether and when a test can be taken, in one line. */
export const TestStateLine = ({ now }: { now: TestNow }) => (
  <View style={styles.row}>
    <Label text={capitaliseWords(now.statusText)} />
    {now.isLive && <StatusIcon name={iconConstants.checkCircle} />}
    {now.startsAt && <Countdown start={now.startsAt} />}
  </View>
);

/** The time at which an open test closes. */
export function TestEnd({ now: { closesAt } }: { now: TestNow }) {
  const { t } = useTranslation("common");
  if (!closesAt) return null;
  const [day, time] = [formatDate(closesAt, "MMM Do YY"), formatDate(closesAt, "hh:mm a")];
  return <Text category="p2" status="secondary">{`${t("endsOn")} ${day} at ${time}`}</Text>;
}

/** Marks, time and number of questions in one row. */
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

/** Marks, time and number of questions as a list. Values that the school has not set are left out. */
export function TestIncludes({ now }: { now: TestNow }) {
  const { t } = useTranslation("product");
  const { totalMarks = 0, mockTestDuration = 0, totalQuestions = 0 } = now.test ?? {};
  const points = [
    { text: capitaliseText(t("mark_plural")), value: totalMarks },
    { text: capitaliseText(t("common:minute_plural")), value: mockTestDuration },
    { text: capitaliseText(t("common:question_plural")), value: totalQuestions },
  ];
  return <PointList title={t("thisCourseIncludes")} points={points.filter(({ value }) => value)} />;
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  label: { flex: 1 },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
