import { StyleSheet, View } from "react-native";
import type { DurationUnit } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";

export interface ProductStatsBoardProps {
  /**
   * `one` is the total marks of a test or the number of tests in a series, `two` is the duration in minutes,
   * and `three` is the number of questions.
   */
  value: { one: number; two: number; three: number };
  labels: { one: string; three: string };
  getDisplayTimeInMinSec: (seconds: number, excludedUnits: readonly DurationUnit[]) => string;
}

const NONE = "-";
const MANY = 9999;

function Fact({ value, label }: { value: string; label: string }) {
  const colors = useKittenTheme();
  return (
    <View style={[styles.fact, { backgroundColor: colors["background-basic-color-1"] }]}>
      <Text category="s1" style={styles.text}>
        {value}
      </Text>
      <Text category="c1" appearance="hint" style={[styles.text, styles.label]}>
        {label}
      </Text>
    </View>
  );
}

/** The key figures of a test or a test series. */
export function ProductStatsBoard({ value, labels, getDisplayTimeInMinSec }: ProductStatsBoardProps) {
  const { t } = useTranslation("common");
  const { one: count, two: minutes, three: questions } = value;
  const shortCount = `${Math.floor(questions / 1000)}${t("approximatelyThousand")}`;
  return (
    <View style={styles.row}>
      <Fact value={count ? String(count) : NONE} label={labels.one} />
      <Fact
        value={minutes ? getDisplayTimeInMinSec(minutes * 60, ["sec"]).trim() : NONE}
        label={t("duration")}
      />
      <Fact
        value={questions ? (questions > MANY ? shortCount : String(questions)) : NONE}
        label={labels.three}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12 },
  fact: { flex: 1, borderRadius: 8, paddingVertical: 12, paddingHorizontal: 4, gap: 4 },
  text: { textAlign: "center" },
  label: { textTransform: "capitalize" },
});
