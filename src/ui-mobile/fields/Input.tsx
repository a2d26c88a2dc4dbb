import { type Ref, useState } from "react";
import { FieldInput, type FieldInputProps, type InputHandle } from "@/ui-mobile/controls";
import { useFieldHandle } from "./held";

export interface InputProps extends Omit<FieldInputProps, "ref"> {
  /**
   * The field shows this text unless it is empty. When `value` becomes empty, the field is cleared, and from
   * then on keeps the typed text itself.
   */
  value?: string;
  inputRef?: Ref<InputHandle>;
}

function useTyped({ value = "", defaultValue = "" }: InputProps) {
  const [typed, setTyped] = useState(defaultValue);
  const [given, setGiven] = useState(value);
  if (given !== value) {
    setGiven(value);
    setTyped(value);
  }
  return { text: value || typed, setTyped };
}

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
