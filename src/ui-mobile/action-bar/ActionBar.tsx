import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { type Column, useColumn } from "@/ui-mobile/column";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";
import { ResponsiveMenu } from "./ResponsiveMenu";
import type { MenuAction } from "./RowAction";

export interface ActionBarProps {
  accessoryLeftList?: readonly MenuAction[];
  accessoryLeft?: () => ReactNode;
  accessoryRight?: () => ReactNode;
  responsive?: boolean;
  iconColor?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * In a wide window, the actions are limited to this centred column. An action bar at the bottom of a page must get
   * the same column as the page's content.
   */
  column?: Column;
}

/** The row of actions at the foot of cards, pages and dialogs. */
export function ActionBar(props: ActionBarProps) {
  const {
    accessoryLeftList = [],
    accessoryLeft,
    accessoryRight,
    responsive = true,
    style,
    column = "none",
  } = props;
  const theme = useKittenTheme();
  const { sx } = useTheme();
  return (
    <View style={useColumn(column, [styles.bar, sx({ minHeight: 7, paddingHorizontal: 2 }), style])}>
      {accessoryLeftList.length > 0 && (
        <ResponsiveMenu
          list={accessoryLeftList}
          responsive={responsive}
          iconColor={props.iconColor || theme["text-basic-color"]}
          showMenuItemLabel
        />
      )}
      {accessoryLeft && <View style={styles.first}>{accessoryLeft()}</View>}
      {accessoryRight && <View style={styles.last}>{accessoryRight()}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", columnGap: 4 },
  // If there is too little space, `accessoryLeft` shrinks before `accessoryRight` does.
  first: { flexShrink: 100 },
  last: { flexShrink: 1, marginStart: "auto" },
});
