/*
 * Draws one tab, with an optional icon above its title, for a bar that owns the selection. The bar
 * provides the index, the selected flag and the callback through `useRow`; the tab turns the flag
 * into colours and reports presses back. Outside a bar it looks unselected and calls only its own
 * `onPress`.
 */
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from "react-native";
import { feedbackOf } from "@/ui-mobile/press";
import { renderSlot, renderText, type Slot, type SlotProps } from "@/ui-mobile/text";
import { perTheme, useKittenTheme } from "@/ui-mobile/theme";
import { useRow } from "./roving";

export interface TabProps extends Omit<PressableProps, "children" | "style"> {
  title?: Slot;
  icon?: Slot;
  style?: StyleProp<ViewStyle>;
}

const stylesOf = perTheme((theme, isSelected: boolean) => {
  // The title and the icon share one colour, so they change together when the selection moves.
  const color = theme[isSelected ? "text-primary-color" : "text-hint-color"];
  return {
    tab: {
      flex: 1,
      minHeight: 44,
      alignItems: "center",
      justifyContent: "center",
      gap: 2,
      paddingHorizontal: 8,
    },
    title: { color, textAlign: "center" },
    icon: { width: 24, height: 24, tintColor: color } as ViewStyle,
  };
});

/** One tab of a `TabBar`. The `TabBar` determines whether the tab is selected. */
export function Tab({ title, icon, style, onPress, ...rest }: TabProps) {
  const { row, focusProps } = useRow();
  const isSelected = row?.isSelected ?? false;
  const styles = stylesOf(useKittenTheme(), isSelected);
  return (
    <Pressable
      role="tab"
      aria-selected={isSelected}
      {...rest}
      {...focusProps}
      style={(state) => [styles.tab, style, feedbackOf(state)]}
      onPress={(event) => {
        // The bar's `onSelect` runs before the tab's own `onPress`.
        row?.onSelect?.(row.index);
        onPress?.(event);
      }}
    >
      {renderSlot(icon, { style: styles.icon } as SlotProps)}
      {renderText(title, { category: icon ? "c2" : "s2", numberOfLines: 1, style: styles.title })}
    </Pressable>
  );
}

/**
 * The same component under a second name, so a tab behaves alike in `TabBar` and
 * `BottomNavigation`.
 */
export { Tab as BottomNavigationTab };
