/*
 * Combines a field button, a popover and a list of options into a select. Only the open state
 * lives here; the selected indexes and the displayed text come from the parent, which must update
 * them after `onSelect`. Opening mounts `Options`, which moves the focus to the selected row. A
 * press on a row goes through the row context to `choose`, which closes a single-choice list and
 * then informs the parent.
 */
import { Children, isValidElement, type ReactElement, type ReactNode, type Ref, useState } from "react";
import { FlatList, type Role, type StyleProp, View, type ViewStyle } from "react-native";
import { iconConstants } from "@/assets";
import type { Slot, StatusInput } from "@/ui-mobile/text";
import { Field } from "./Field";
import { FieldButton } from "./FieldButton";
import { type FieldSize, splitStyle } from "./fieldStyles";
import { Popover } from "./Popover";
import { RowProvider, useFocusOnOpen, useRovingFocus } from "./roving";
import type { SelectItemProps } from "./SelectItem";
import { type ChoiceHandle, useChoiceHandle } from "./useChoiceHandle";

export interface SelectProps {
  label?: Slot;
  caption?: Slot;
  /** Text of the closed select. */
  value?: Slot;
  placeholder?: Slot;
  status?: StatusInput;
  size?: FieldSize;
  disabled?: boolean;
  /** Index of the selected row. With `multiSelect`, an array with the indexes of all selected rows. */
  selectedIndex?: number | readonly number[];
  /**
   * Gets the index of the pressed row, with `multiSelect` too, where the parent must work out the
   * new set of indexes itself.
   */
  onSelect?: (index: number) => void;
  /** Allows several selected rows. The list then stays open after each choice. */
  multiSelect?: boolean;
  accessoryLeft?: Slot;
  /**
   * Replaces the down arrow.
   */
  accessoryRight?: Slot;
  onFocus?: () => void;
  onBlur?: () => void;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  /** `SelectItem` elements. */
  children?: ReactNode;
  ref?: Ref<ChoiceHandle>;
}

/**
 * The titles are handed to `useRovingFocus` along with the row count. A title that isn't a plain
 * string becomes "", which keeps the array aligned with the row indexes.
 */
const titleOf = (item: ReactNode) => {
  const title = isValidElement(item) ? (item as ReactElement<SelectItemProps>).props.title : undefined;
  return typeof title === "string" ? title : "";
};

// React Native's types don't include this role, because only browsers support it.
const listbox = "listbox" as Role;

interface OptionsProps {
  items: ReactNode[];
  selected: readonly number[];
  onSelect: (index: number) => void;
}

function Options({ items, selected, onSelect }: OptionsProps) {
  const { rows, focus, keys } = useRovingFocus(items.length, items.map(titleOf));
  // The first entry counts, not the lowest: [7, 2] opens at row 7, and an empty selection at row
  // 0. For row 20, the list below renders 28 rows at once; for row 5, it renders 16.
  const [first = 0] = selected;
  // `Popover` removes its content when it closes, so this component mounts anew at each opening.
  useFocusOnOpen(() => focus(first));
  return (
    <View role={listbox} {...keys} style={{ flexShrink: 1 }}>
      <FlatList
        data={items}
        keyExtractor={(_, index) => String(index)}
        // The first render must include the selected row, so that the list can open at this row.
        initialNumToRender={Math.max(16, first + 8)}
        keyboardShouldPersistTaps="handled"
        extraData={selected}
        renderItem={({ item, index }) => (
          <RowProvider row={{ index, rows, isSelected: selected.includes(index), onSelect }}>
            {item}
          </RowProvider>
        )}
      />
    </View>
  );
}

export function Select(props: SelectProps) {
  // `field` collects what only the button needs, such as `value`, `placeholder`, `disabled` and
  // the accessories.
  const { label, caption, status, style, selectedIndex, onSelect, multiSelect, children, ref, ...field } =
    props;
  const [isOpen, setOpen] = useState(false);
  const button = useChoiceHandle(ref, setOpen);
  const { place, frame } = splitStyle(style);
  // Turns all forms into an array: 3 becomes [3], undefined becomes []. The `typeof` check keeps
  // index 0 as a real selection.
  const selected = typeof selectedIndex === "number" ? [selectedIndex] : (selectedIndex ?? []);
  const choose = (index: number) => {
    if (!multiSelect) setOpen(false);
    onSelect?.(index);
  };
  return (
    <Field label={label} caption={caption} status={status} style={place}>
      <Popover
        fullWidth
        visible={isOpen}
        onClose={() => setOpen(false)}
        anchor={
          <FieldButton
            accessibilityLabel={typeof label === "string" ? label : undefined}
            {...field}
            ref={button}
            status={status}
            frame={frame}
            isOpen={isOpen}
            iconName={iconConstants.down}
            onOpen={() => setOpen(true)}
          />
        }
      >
        <Options items={Children.toArray(children)} selected={selected} onSelect={choose} />
      </Popover>
    </Field>
  );
}
