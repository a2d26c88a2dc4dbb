/*
 * Draws the filter action of a top bar and lays a dot over it while `hasDot` is set.
 */
import { StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { useTranslation } from "@/i18n";
import { TopNavigationAction } from "@/ui-mobile/bars";
import { Icon } from "@/ui-mobile/icons";
import { useKittenTheme } from "@/ui-mobile/theme";

interface FilterButtonProps {
  /** Shows a dot if the learner has set any filter. */
  hasDot: boolean;
  onPress: () => void;
}

export function FilterButton({ hasDot, onPress }: FilterButtonProps) {
  const { t } = useTranslation("common");
  const theme = useKittenTheme();
  // The icon takes its colour from the current theme, as the dot does, so neither is fixed in the
  // styles below.
  const icon = { height: 22, tintColor: theme["text-basic-color"] };
  return (
    <View>
      <TopNavigationAction
        accessibilityLabel={t("searchAndFilter")}
        icon={() => <Icon name={iconConstants.filter} style={icon} />}
        onPress={onPress}
      />
      {hasDot && (
        <View
          testID="filter-dot"
          pointerEvents="none"
          style={[styles.dot, { backgroundColor: theme["color-warning-default"] }]}
        />
      )}
    </View>
  );
}

/**
 * Absolute positioning keeps the dot from shifting the icon, and a radius of half the 8-unit size
 * makes it round. Presses on it reach the button because of `pointerEvents`.
 */
const styles = StyleSheet.create({
  dot: { position: "absolute", top: 10, right: 8, width: 8, height: 8, borderRadius: 4 },
});
