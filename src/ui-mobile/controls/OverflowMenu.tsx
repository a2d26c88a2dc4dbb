import { Children, type ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { Popover, type PopoverProps } from "./Popover";
import { RowList, useFocusOnOpen, useRovingFocus } from "./roving";

export interface OverflowMenuProps extends Omit<PopoverProps, "onClose" | "tipColor"> {
  /** Called with the index of the chosen item. The caller must close the menu. */
  onSelect?: (index: number) => void;
  /**
   * Called when the learner presses outside the menu, or presses the back key or Escape. The caller must close the
   * menu.
   */
  onBackdropPress?: () => void;
}

interface MenuListProps {
  onSelect?: (index: number) => void;
  children: ReactNode;
}

function MenuList({ onSelect, children }: MenuListProps) {
  const { rows, focus, keys } = useRovingFocus(Children.count(children));
  useFocusOnOpen(() => focus(0));
  return (
    <View role="menu" {...keys} style={{ minWidth: 180, flexShrink: 1 }}>
      <ScrollView keyboardShouldPersistTaps="handled">
        <RowList rows={rows} onSelect={onSelect}>
          {children}
        </RowList>
      </ScrollView>
    </View>
  );
}

export const OverflowMenu = ({ onSelect, onBackdropPress, children, ...popover }: OverflowMenuProps) => (
  <Popover {...popover} onClose={onBackdropPress}>
    <MenuList onSelect={onSelect}>{children}</MenuList>
  </Popover>
);
