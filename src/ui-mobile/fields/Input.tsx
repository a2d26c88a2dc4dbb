import { type Ref, useState } from "react";
import {
  Input as ControlInput,
  type InputProps as ControlInputProps,
  type InputHandle,
} from "@/ui-mobile/controls";
import { getMappedStatus, type StatusInput } from "@/ui-mobile/text";
import { useFieldHandle } from "./held";

type PassedOn =
  | ("label" | "caption" | "placeholder" | "size" | "secureTextEntry" | "disabled" | "editable")
  | ("keyboardType" | "textAlign" | "autoFocus" | "selectTextOnFocus" | "clearTextOnFocus")
  | ("onSubmitEditing" | "accessoryLeft" | "accessoryRight" | "returnKeyType" | "onBlur" | "style");

export interface InputProps extends Pick<ControlInputProps, PassedOn> {
  /** The text is the caller's. An empty one leaves typing free; one that becomes empty clears the field. */
  value?: string;
  defaultValue?: string;
  onChangeText?: (text: string) => void;
  status?: StatusInput;
  inputRef?: Ref<InputHandle>;
}

/** What was typed while the caller gave no text; forgotten when the caller gives or takes one. */
function useTyped({ value = "", defaultValue = "" }: InputProps) {
  const [typed, setTyped] = useState(defaultValue);
  const [given, setGiven] = useState(value);
  if (given !== value) {
    setGiven(value);
    setTyped(value);
  }
  return { text: value || typed, setTyped };
}

/** A plain text input. */
export function Input(props: InputProps) {
  const { value: _, defaultValue: __, onChangeText, status, inputRef, ...passedOn } = props;
  const { text, setTyped } = useTyped(props);
  const control = useFieldHandle<InputHandle, Pick<InputHandle, "clear">>(inputRef, (kit) => ({
    clear: () => {
      setTyped("");
      kit.current?.clear();
    },
  }));
  return (
    <ControlInput
      {...passedOn}
      ref={control}
      value={text}
      status={status ? getMappedStatus(status) : undefined}
      onChangeText={(next) => {
        setTyped(next);
        onChangeText?.(next);
      }}
    />
  );
}
