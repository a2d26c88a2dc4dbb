/*
 * Draws a native text input inside a themed frame and hands callers a small imperative handle in
 * place of the native view. Focus events pass through local state first, so that the frame can
 * show the focus, and then go on to the caller. Text and change events aren't stored here; they
 * travel in the remaining props.
 */
import { type Ref, useImperativeHandle, useRef, useState } from "react";
import {
  type StyleProp,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { getMappedStatus, renderSlot, type Slot, type SlotProps, type StatusInput } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { Field } from "./Field";
import { type FieldSize, fieldStyles, splitStyle, tallStyle } from "./fieldStyles";

export interface InputHandle {
  focus(): void;
  blur(): void;
  clear(): void;
  isFocused(): boolean;
  /**
   * The native input, for calls that the handle doesn't offer. `current` is null while the input
   * isn't mounted.
   */
  textInputRef: { readonly current: TextInput | null };
}

export interface FieldInputProps extends Omit<TextInputProps, "style" | "ref"> {
  label?: Slot;
  caption?: Slot;
  status?: StatusInput;
  size?: FieldSize;
  disabled?: boolean;
  accessoryLeft?: Slot;
  accessoryRight?: Slot;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  ref?: Ref<InputHandle>;
}

const useHandle = (ref: Ref<InputHandle> | undefined) => {
  const textInputRef = useRef<TextInput>(null);
  // The methods look up `textInputRef.current` at each call, so the handle needs no dependencies
  // and stays valid across renders. While no input is mounted, they do nothing and `isFocused`
  // returns false.
  useImperativeHandle(
    ref,
    () => ({
      focus: () => textInputRef.current?.focus(),
      blur: () => textInputRef.current?.blur(),
      clear: () => textInputRef.current?.clear(),
      isFocused: () => textInputRef.current?.isFocused() ?? false,
      textInputRef,
    }),
    [],
  );
  return textInputRef;
};

/** A controlled text input with a frame, a label and a caption. */
export function FieldInput(props: FieldInputProps) {
  const { label, caption, status, size = "medium", disabled = false, style, ref, ...more } = props;
  const { accessoryLeft, accessoryRight, textStyle, onFocus, onBlur, editable = true, ...rest } = more;
  const textInputRef = useHandle(ref);
  const [isFocused, setFocused] = useState(false);
  const styles = fieldStyles(useKittenTheme(), getMappedStatus(status || "basic"), size, disabled);
  // The caller's one `style` is divided: `place` goes to the outer `Field`, `frame` to the box
  // around the input.
  const { place, frame } = splitStyle(style);
  const offered = { style: styles.icon } as SlotProps;
  // Only matters for multiline inputs: `numberOfLines` 4 gives `tallStyle(4)`, while a missing or
  // zero count gives the growing style. Otherwise the value is falsy and the style array ignores
  // it.
  const lines = rest.multiline && (rest.numberOfLines ? tallStyle(rest.numberOfLines) : styles.growing);
  return (
    <Field label={label} caption={caption} status={status} style={place}>
      <View style={[styles.box, isFocused && styles.focused, frame]}>
        {renderSlot(accessoryLeft, offered)}
        <TextInput
          allowFontScaling={false}
          accessibilityLabel={typeof label === "string" ? label : rest.placeholder}
          placeholderTextColor={styles.placeholder.color}
          {...rest}
          ref={textInputRef}
          editable={editable && !disabled}
          style={[styles.input, lines, textStyle]}
          onFocus={(event) => {
            // Runs before the caller's handler. `onFocus` and `onBlur` were taken out of `rest`,
            // so they must be called here or the caller would never hear of them.
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocused(false);
            onBlur?.(event);
          }}
        />
        {renderSlot(accessoryRight, offered)}
      </View>
    </Field>
  );
}
