import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { Icon } from "@/ui-mobile/icons";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";

/** A warning that the plan doesn't contain the course that the learner viewed before opening the plans. */
export function CourseNotInPlan() {
  const { t } = useTranslation("subscription");
  const tintColor = useKittenTheme()["color-warning-500"];
  return (
    <View style={styles.row}>
      <Icon name={iconConstants.alertCircular} style={{ height: 20, tintColor }} />
      <Text category="c1" style={styles.words}>
        {t("courseNotAvailableInPlan")}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: "row", alignItems: "center", gap: 8 },
  words: { flex: 1 },
});
