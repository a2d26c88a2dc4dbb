import { Dimensions, StyleSheet, View } from "react-native";
import { TOUCH_SIZE } from "@/ui-mobile/press";
import { useKittenTheme } from "@/ui-mobile/theme";
import { FoldedMenu } from "./FoldedMenu";
import { type MenuAction, RowAction } from "./RowAction";
import { foldInto, slotsFor } from "./slots";

export interface ResponsiveMenuProps {
  list?: readonly MenuAction[];
  /** If there are too many actions for one row, moves the last ones to an overflow menu. */
  responsive?: boolean;
  showMenuItemLabel?: boolean;
  iconColor?: string;
}

export function ResponsiveMenu(props: ResponsiveMenuProps) {
  const { list = [], responsive = true, showMenuItemLabel = false } = props;
  const theme = useKittenTheme();
  if (list.length === 0) return null;
  const iconColor = props.iconColor || theme["icon-basic-color"];
  const slots = responsive ? slotsFor(Dimensions.get("window").width) : list.length;
  const { shown, folded } = foldInto(slots, list);
  return (
    <View
      style={[
        styles.row,
        showMenuItemLabel && [styles.first, { minWidth: Math.min(slots, list.length) * TOUCH_SIZE }],
      ]}
    >
      {shown.map((entry, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: menu entries have no id
        <RowAction key={position} entry={entry} iconColor={iconColor} showLabel={showMenuItemLabel} />
      ))}
      {folded.length > 0 && <FoldedMenu entries={folded} iconColor={iconColor} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  // The labels beside the icons shrink before anything else in the action bar does.
  first: { flexShrink: 1e6 },
});
