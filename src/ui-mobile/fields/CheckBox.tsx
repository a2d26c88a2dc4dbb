import { CheckBox as ControlCheckBox } from "@/ui-mobile/controls";
import { getMappedStatus } from "@/ui-mobile/text";
import { type FlagProps, useFlag } from "./flag";
import { useFieldHandle, type ValueHandle } from "./held";

export interface CheckBoxHandle extends ValueHandle<boolean> {
  /** Turns it round without a word to the form. */
  toggleValue(): void;
}

export interface CheckBoxProps extends FlagProps<CheckBoxHandle> {
  onChange?: (checked: boolean) => void;
}

/** A check box that keeps its mark and answers for it. */
export function CheckBox({ defaultValue, onChange, disabled = false, status, ref, ...rest }: CheckBoxProps) {
  const { value, handle } = useFlag(defaultValue);
  const toggleValue = () => handle.setValue(!handle.getValue());
  useFieldHandle<object, CheckBoxHandle>(ref, () => ({ ...handle, toggleValue }));
  return (
    <ControlCheckBox
      {...rest}
      checked={value}
      disabled={disabled}
      status={status ? getMappedStatus(status) : undefined}
      onChange={(checked) => {
        handle.setValue(checked);
        onChange?.(checked);
      }}
    />
  );
}
