/*
 * Renders a labelled group of radio buttons, with the selection held as an index into `items` by
 * `useChoice`. A press goes through `select`, which stores the index and then tells the caller,
 * whereas the ref's methods change the same state silently. Hidden items leave an empty view in
 * the group, so that the position of a child there stays equal to its index in `items`.
 */
import { type Ref, useImperativeHandle } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { IconName } from "@/assets";
import { Radio, RadioGroup } from "@/ui-mobile/controls";
import { StatusIcon } from "@/ui-mobile/icons";
import { type StatusInput, Text } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";
import { useChoice } from "./useChoice";

export interface RadioItem {
  key: string | number;
  label: string;
  disabled?: boolean;
  /** Whether the item is hidden. Hidden items still count in the indexes. */
  hidden?: boolean;
}

export interface RadioButtonsHandle<Item extends RadioItem> {
  getValue(): Item | undefined;
  /** Selects an item by its index, without calling `onChangeCallback`. */
  setValue(index: number): void;
  removeAll(): void;
}

export interface RadioButtonsProps<Item extends RadioItem> extends CaptionProps {
  items: readonly Item[];
  /** Index of the selected item. The selection changes whenever this prop changes. */
  defaultValue?: number;
  onChangeCallback?: (item: Item, index: number) => unknown;
  radioGroupLabel?: string;
  isRequired?: boolean;
  /**
   * Disables each radio, but the ref and a new `defaultValue` can still change the selection.
   */
  isReadOnly?: boolean;
  radioStatus?: StatusInput;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<RadioButtonsHandle<Item>>;
}

interface CaptionProps {
  caption?: string;
  captionIconName?: IconName;
  /** Determines the colour of the caption's icon. */
  status?: StatusInput;
}

function Caption({ caption = "", captionIconName, status = "basic" }: CaptionProps) {
  const { sx } = useTheme();
  return (
    <View style={[styles.row, sx({ marginTop: 1 })]}>
      {captionIconName ? <StatusIcon name={captionIconName} status={status} /> : null}
      <Text category="c1" style={[styles.caption, sx({ marginLeft: 1 })]}>
        {caption}
      </Text>
    </View>
  );
}

/** A group of radio buttons that stores its own selection. The caller can read the selection through `ref`. */
export function RadioButtons<Item extends RadioItem>(props: RadioButtonsProps<Item>) {
  const { items, onChangeCallback, radioGroupLabel = "", isReadOnly = false, radioStatus, ref } = props;
  // A default that isn't an integer from 0 to `items.length - 1` becomes -1, which means no
  // selection.
  const choice = useChoice(items.length, props.defaultValue);
  // Without a dependency list, the handle is rebuilt after each render, so `getValue` looks in the
  // current `items`.
  useImperativeHandle(ref, () => ({
    // `choice.get` reads a ref, so the result is right even straight after `setValue`, before the
    // next render. With -1 the lookup gives undefined.
    getValue: () => items[choice.get()],
    setValue: choice.set,
    removeAll: () => choice.set(-1),
  }));
  const select = (index: number) => {
    // Stored first, so that a callback which calls `getValue` already gets the new item.
    choice.set(index);
    onChangeCallback?.(items[index], index);
  };
  // The asterisk is only in the visible label. The group's `aria-label` stays without it.
  const label = radioGroupLabel + (props.isRequired ? "*" : "");
  return (
    <View style={props.style}>
      {label ? (
        <Text category="label" appearance="hint">
          {label}
        </Text>
      ) : null}
      <RadioGroup aria-label={radioGroupLabel} selectedIndex={choice.index} onChange={select}>
        {items.map(({ key, label: words, disabled, hidden }) =>
          hidden ? (
            <View key={key} />
          ) : (
            <Radio key={key} status={radioStatus} disabled={disabled || isReadOnly}>
              {words}
            </Radio>
          ),
        )}
      </RadioGroup>
      {(props.caption || props.captionIconName) && <Caption {...props} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  caption: { width: "60%" },
});
