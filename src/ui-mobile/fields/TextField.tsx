import { type Ref, type RefObject, useEffect } from "react";
import { type DimensionValue, View } from "react-native";
import type { IconName } from "@/assets";
import { FieldInput, type FieldInputProps, type InputHandle } from "@/ui-mobile/controls";
import { type StatusInput, Text } from "@/ui-mobile/text";
import { useTavoroCtx, useTheme } from "@/ui-mobile/theme";
import { Caption } from "./Caption";
import { useDefault, useFieldHandle, useHeld, useLastGiven, type ValueHandle } from "./held";
import { useFieldFrame } from "./useFieldFrame";

export type TextFieldHandle = InputHandle & ValueHandle<string>;

export interface TextFieldProps
  extends Omit<FieldInputProps, "label" | "caption" | "status" | "onChangeText" | "ref"> {
  /** The label is shown in capitals. */
  label?: string;
  /** A short text at the end of the label's line. */
  helperLabel?: string;
  isRequired?: boolean;
  caption?: string;
  captionIconName?: IconName;
  captionWidth?: DimensionValue;
  /** Whether the caption only takes up space while it has a text. By default, an empty caption keeps its line. */
  shouldAvoidCaption?: boolean;
  status?: StatusInput;
  /** Whenever this prop changes to a text that isn't empty, it replaces the text in the field. */
  defaultValue?: string;
  onChangeCallback?: (text: string) => void;
  /** Filters the typed text. The field keeps and reports only the result. */
  setFilteredValue?: (text: string) => string;
  setInputRef?: (input: RefObject<InputHandle | null>) => void;
  ref?: Ref<TextFieldHandle>;
}

type LabelProps = Pick<TextFieldProps, "label" | "helperLabel" | "isRequired">;

function Label({ label = "", helperLabel = "", isRequired }: LabelProps) {
  const { sx } = useTheme();
  const row = { flexDirection: "row", justifyContent: "space-between", alignItems: "flex-end" } as const;
  return (
    <View style={sx({ ...row, marginBottom: 2 })}>
      <Text category="label">{`${label.toUpperCase()}${isRequired ? "*" : ""}`}</Text>
      <Text category="c1">{helperLabel}</Text>
    </View>
  );
}

/** A text field. It keeps its own value, which a form reads through `ref`. */
export function TextField(props: TextFieldProps) {
  const { label, helperLabel, isRequired, captionIconName, captionWidth, shouldAvoidCaption, ...more } =
    props;
  const { onChangeCallback, setFilteredValue, setInputRef, defaultValue, ref, ...input } = more;
  const { caption, status, style, textStyle } = input;
  const held = useHeld(defaultValue || "");
  const given = useLastGiven(defaultValue);
  useDefault(given, () => {
    if (given) held.set(given);
  });
  const control = useFieldHandle<InputHandle, ValueHandle<string>>(ref, (kit) => ({
    getValue: held.get,
    setValue: held.set,
    removeAll: () => {
      held.set("");
      kit.current?.clear();
    },
  }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: `setInputRef` is called only once
  useEffect(() => setInputRef?.(control), []);
  const change = (text: string) => {
    const next = setFilteredValue ? setFilteredValue(text) : text;
    onChangeCallback?.(next);
    held.set(next);
  };
  const captionLine = { caption, captionIconName, status, width: captionWidth || "65%" };
  // The font must be set explicitly, because the dots of a password aren't rendered in the app's font by default.
  const fontFamily = useTavoroCtx().fontNames?.regularFont;
  return (
    <FieldInput
      accessibilityLabel={label || input.placeholder}
      {...input}
      ref={control}
      value={held.value}
      onChangeText={change}
      status={status}
      label={label || helperLabel ? <Label {...{ label, helperLabel, isRequired }} /> : undefined}
      caption={shouldAvoidCaption ? caption : <Caption {...captionLine} />}
      selectTextOnFocus={false}
      clearTextOnFocus={false}
      textStyle={[textStyle, fontFamily ? { fontFamily } : undefined]}
      style={[useFieldFrame(), style]}
    />
  );
}
