/*
 * Draws one pressable row whose selection comes from the list around it. `useRow` supplies the
 * row's index, its selected flag and the list's callback, and the flag then picks the colours and
 * the accessibility state. Without a surrounding list, the row is unselected and a press calls
 * just its own `onPress`.
 */
import { Pressable, type PressableProps, type ViewStyle } from "react-native";
import { feedbackOf } from "@/ui-mobile/press";
import { renderSlot, renderText, type Slot, type SlotProps } from "@/ui-mobile/text";
import { perTheme, useKittenTheme } from "@/ui-mobile/theme";
import { useRow } from "./roving";

export interface MenuItemProps extends Omit<PressableProps, "children" | "style"> {
  title?: Slot;
  accessoryLeft?: Slot;
}

/**
 * The order of the two colour spreads matters: a row that is both selected and disabled gets the
 * disabled text colour, because the later spread wins. Its background and icon still look
 * selected.
 */
const stylesOf = perTheme((theme, isSelected: boolean, isDisabled: boolean) => ({
  item: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 44,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: isSelected ? theme["color-primary-transparent-default"] : "transparent",
  },
  icon: {
    width: 20,
    height: 20,
    tintColor: theme[isSelected ? "text-primary-color" : "text-hint-color"],
  } as ViewStyle,
  title: {
    flexShrink: 1,
    ...(isSelected && { color: theme["text-primary-color"] }),
    ...(isDisabled && { color: theme["text-disabled-color"] }),
  },
}));

/**
 * A row of a menu or of an open select. A press on the row calls its own `onPress`, and the `onSelect` of the menu or
 * select.
 */
export function MenuItem(props: MenuItemProps) {
  const { title, accessoryLeft, disabled, onPress, ...rest } = props;
  const { row, focusProps } = useRow();
  const isSelected = row?.isSelected ?? false;
  const styles = stylesOf(useKittenTheme(), isSelected, Boolean(disabled));
  // `rest` comes after `role`, so `SelectItem` can turn the row into an option. `focusProps` comes
  // after `rest`, so callers can't override the list's focus handling.
  return (
    <Pressable
      role="menuitem"
      aria-selected={isSelected || undefined}
      {...rest}
      {...focusProps}
      disabled={disabled}
      style={(state) => [styles.item, feedbackOf(state)]}
      onPress={(event) => {
        // The list hears of the choice first. In a single-choice `Select`, the request to close is
        // therefore made before the row's own `onPress` runs.
        row?.onSelect?.(row.index);
        onPress?.(event);
      }}
    >
      {renderSlot(accessoryLeft, { style: styles.icon } as SlotProps)}
      {renderText(title, { category: "p1", style: styles.title })}
    </Pressable>
  );
}
