import { type Ref, useState } from "react";
import { FieldInput, type FieldInputProps, type InputHandle } from "@/ui-mobile/controls";
import { useFieldHandle } from "./held";

export interface InputProps extends Omit<FieldInputProps, "ref"> {
  /** The text is the caller's. An empty one leaves typing free; one that becomes empty clears the field. */
  value?: string;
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
  const { value: _, defaultValue: __, onChangeText, inputRef, ...passedOn } = props;
  const { text, setTyped } = useTyped(props);
  const control = useFieldHandle<InputHandle, Pick<InputHandle, "clear">>(inputRef, (kit) => ({
    clear: () => {
      setTyped("");
      kit.current?.clear();
    },
  }));
  return (
    <FieldInput
      {...passedOn}
      ref={control}
      value={text}
      onChangeText={(next) => {
        setTyped(next);
        onChangeText?.(next);
      }}
    />
  );
}
