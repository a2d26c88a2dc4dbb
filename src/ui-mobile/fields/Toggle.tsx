import { Toggle as ControlToggle } from "@/ui-mobile/controls";
import { getMappedStatus } from "@/ui-mobile/text";
import { type FlagProps, useFlag } from "./flag";
import { useFieldHandle, type ValueHandle } from "./held";

export type ToggleHandle = ValueHandle<boolean>;

export interface ToggleProps extends FlagProps<ToggleHandle> {
  onToggle?: (checked: boolean) => void;
}

/** A switch that keeps its position and answers for it. */
export function Toggle({ defaultValue, onToggle, disabled = false, status, ref, ...rest }: ToggleProps) {
  const { value, handle } = useFlag(defaultValue);
  useFieldHandle<object, ToggleHandle>(ref, () => handle);
  return (
    <ControlToggle
      {...rest}
      checked={value}
      disabled={disabled}
      status={getMappedStatus(status || "basic")}
      onChange={(checked) => {
        handle.setValue(checked);
        onToggle?.(checked);
      }}
    />
  );
}
