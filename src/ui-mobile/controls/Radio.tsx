/*
 * Draws radio buttons that work alone or as part of a group. The group keeps no selection of its
 * own: it passes `selectedIndex` down through `RowList`, and each button reads its part with
 * `useRow`. A press travels back the same way as an index, and the parent must then pass the new
 * `selectedIndex`.
 */
import { Children, type ReactNode } from "react";
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  View,
  type ViewProps,
  type ViewStyle,
} from "react-native";
import { feedbackOf } from "@/ui-mobile/press";
import { getMappedStatus, renderText, type Slot, type StatusInput } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { checkStyles, markSlop } from "./checkStyles";
import { RowList, useRovingFocus, useRow } from "./roving";

export interface RadioProps extends Omit<PressableProps, "children" | "style"> {
  checked?: boolean;
  onChange?: (checked: boolean) => void;
  status?: StatusInput;
  children?: Slot;
  style?: StyleProp<ViewStyle>;
}

export function Radio(props: RadioProps) {
  const { checked, onChange, status, children, style, ...rest } = props;
  const { row, focusProps } = useRow();
  // An explicit `checked`, even false, wins over the group's selection. A button with neither is
  // unchecked.
  const isChecked = checked ?? row?.isSelected ?? false;
  const styles = checkStyles(
    useKittenTheme(),
    getMappedStatus(status || "basic"),
    isChecked,
    Boolean(rest.disabled),
  );
  return (
    <Pressable
      role="radio"
      aria-checked={isChecked}
      hitSlop={markSlop}
      {...rest}
      {...focusProps}
      onPress={() => {
        // The group gets the index first, then the button's own `onChange` gets true. It never
        // gets false, and a press on a checked button reports true again.
        row?.onSelect?.(row.index);
        onChange?.(true);
      }}
      style={(state) => [styles.row, style, feedbackOf(state)]}
    >
      <View style={styles.ring}>
        <View style={styles.dot} />
      </View>
      {renderText(children, { category: "p2", style: styles.label })}
    </Pressable>
  );
}

export interface RadioGroupProps extends ViewProps {
  selectedIndex?: number;
  onChange?: (index: number) => void;
  /** Usually `Radio` elements. `selectedIndex` counts every element, even if it isn't a `Radio`. */
  children?: ReactNode;
}

export function RadioGroup({ selectedIndex, onChange, children, ...rest }: RadioGroupProps) {
  // `Children.count` also counts null and false children, so a child that is left out by a
  // condition still takes a place in the count.
  const { rows, keys } = useRovingFocus(Children.count(children));
  return (
    <View role="radiogroup" {...rest} {...keys}>
      <RowList rows={rows} selectedIndex={selectedIndex} onSelect={onChange}>
        {children}
      </RowList>
    </View>
  );
}
