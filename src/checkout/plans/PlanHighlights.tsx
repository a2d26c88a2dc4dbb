/*
 * Lists how many courses, tests and test series a plan contains, as rows with a check mark. Kinds
 * that the plan lacks are left out, so an empty plan shows nothing.
 */
import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { capitaliseWords } from "@/core/utils";
import { useTranslation } from "@/i18n";
import { Icon } from "@/ui-mobile/icons";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { countsOf, type Plan } from "./planFacts";

export function PlanHighlights({ plan }: { plan: Plan }) {
  const { t } = useTranslation("common");
  const tintColor = useKittenTheme()["color-primary-500"];
  const { courseCount, testCount, testSeriesCount } = countsOf(plan);
  // A count of 0 gives false, which the filter removes. With 3 courses, 0 tests and 2 test series,
  // two rows remain.
  const rows = [
    courseCount > 0 && capitaliseWords(t("product:course_with_count", { count: courseCount })),
    testCount > 0 && capitaliseWords(t("test_with_count", { count: testCount })),
    testSeriesCount > 0 && `${testSeriesCount} ${t("testSeries")}`,
  ].filter((row) => row !== false);
  // The text is also the key, so no two rows may have the same text.
  return rows.map((row) => (
    <View key={row} style={styles.row}>
      <Icon name={iconConstants.check} style={{ height: 20, tintColor }} />
      <Text category="p2">{row}</Text>
    </View>
  ));
}

const styles = StyleSheet.create({ row: { flexDirection: "row", alignItems: "center", gap: 8 } });
