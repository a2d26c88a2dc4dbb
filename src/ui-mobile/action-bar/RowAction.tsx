import { StyleSheet, View } from "react-native";
import type { IconName } from "@/assets";
import { TopNavigationAction } from "@/ui-mobile/controls";
import { StatusIcon } from "@/ui-mobile/icons";
import { TOUCH_SIZE } from "@/ui-mobile/press";
import { Text } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";

/** A menu action, shown as an icon in the row or as a line of the overflow menu. */
export interface MenuAction {
  title: string;
  iconName: IconName;
  /** Overrides the menu's icon colour. */
  fillColor?: string | null;
  /** Count or label beside the icon. */
  value?: string | number | null;
  /** Undefined for an icon that only shows a state and can't be pressed. */
  action?: () => unknown;
}

interface RowActionProps {
  entry: MenuAction;
  iconColor: string;
  showLabel: boolean;
}

/** An icon in the row, with its count or label. */
export function RowAction({ entry, iconColor, showLabel }: RowActionProps) {
  const { title, iconName, fillColor, value, action } = entry;
  const { sx } = useTheme();
  const icon = <StatusIcon name={iconName} color={fillColor || iconColor} />;
  return (
    <View style={[styles.row, showLabel && value === title && styles.wordAtWill]}>
      {action ? (
        <TopNavigationAction accessibilityLabel={title} icon={() => icon} onPress={() => action()} />
      ) : (
        <View accessible role="img" accessibilityLabel={title} style={styles.mark}>
          {icon}
        </View>
      )}
      {showLabel && value ? (
        <Text
          category="s2"
          numberOfLines={1}
          style={[{ color: iconColor }, sx({ marginRight: 2, marginLeft: -1 })]}
          onPress={action && (() => action())}
        >
          {value}
        </Text>
      ) : null}
      {/* Rounding can make the label slightly too narrow, so that it wraps although there is enough space. This
          view adds the missing width. */}
      {showLabel && value === title && <View style={styles.spare} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  spare: { width: 0.5 },
  mark: { minWidth: TOUCH_SIZE, minHeight: TOUCH_SIZE, alignItems: "center", justifyContent: "center" },
  // A label that only repeats the meaning of its icon is hidden if there is too little space: it wraps into a second
  // line, which is cut off.
  wordAtWill: {
    flexShrink: 1,
    flexWrap: "wrap",
    justifyContent: "center",
    minWidth: TOUCH_SIZE,
    height: TOUCH_SIZE,
    overflow: "hidden",
  },
});
