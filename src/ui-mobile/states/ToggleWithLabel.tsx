/*
 * Puts a one-line label and a switch at the two ends of a row. The on/off state lives in `Toggle`,
 * and the label also names the switch for screen readers.
 */
import { StyleSheet, View } from "react-native";
import { Toggle } from "@/ui-mobile/fields";
import { moderateScale } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";

export interface ToggleWithLabelProps {
  label: string;
  /**
   * Becomes the switch's `defaultValue`. A later change of it moves the switch, as the test from
   * true to false shows.
   */
  initialState?: boolean;
  onToggle?: (isOn: boolean) => void;
}

export function ToggleWithLabel({ label, initialState, onToggle }: ToggleWithLabelProps) {
  const { sx } = useTheme();
  return (
    <View style={styles.row}>
      <Text numberOfLines={1} style={[styles.label, sx({ paddingHorizontal: 3, marginLeft: 1 })]}>
        {label}
      </Text>
      <Toggle
        accessibilityLabel={label}
        defaultValue={initialState}
        onToggle={onToggle}
        style={styles.toggle}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: moderateScale(40),
    paddingRight: moderateScale(5),
  },
  label: { flexShrink: 1 },
  toggle: { transform: [{ scale: moderateScale(0.7) }] },
});
