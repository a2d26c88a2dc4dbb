/*
 * Draws a pressable box with a label and ties taps, the form's `ref` and the current value
 * together. `useFlag` supplies the value and a handle. A tap writes the opposite value through
 * that handle and then reports it, while the form uses the same handle, extended by `toggleValue`.
 */
import { Pressable, View } from "react-native";
import { iconConstants } from "@/assets";
import { checkStyles, markSlop } from "@/ui-mobile/controls";
import { Icon } from "@/ui-mobile/icons";
import { feedbackOf } from "@/ui-mobile/press";
import { getMappedStatus, renderText } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { type FlagProps, useFlag } from "./flag";
import { useFieldHandle, type ValueHandle } from "./held";

export interface CheckBoxHandle extends ValueHandle<boolean> {
  /** Toggles the value without calling `onChange`. */
  toggleValue(): void;
}

export interface CheckBoxProps extends FlagProps<CheckBoxHandle> {
  onChange?: (checked: boolean) => void;
}

/**
 * A check box. If the caller doesn't pass `checked`, the check box keeps its own value, which a form reads through
 * `ref`.
 */
export function CheckBox(props: CheckBoxProps) {
  // `rest` is spread after the role, `aria-checked` and `hitSlop`, so it can replace them, but
  // before `onPress` and `style`, which it can't.
  const { checked, defaultValue, onChange, status, children, style, ref, ...rest } = props;
  const { value, handle } = useFlag(defaultValue, checked);
  // Asks the handle for the value at the time of the call instead of using the `value` that this
  // render captured.
  const toggleValue = () => handle.setValue(!handle.getValue());
  useFieldHandle<object, CheckBoxHandle>(ref, () => ({ ...handle, toggleValue }));
  // An empty status also becomes "basic", which `??` wouldn't do.
  const token = getMappedStatus(status || "basic");
  const styles = checkStyles(useKittenTheme(), token, value, Boolean(rest.disabled));
  return (
    <Pressable
      role="checkbox"
      aria-checked={value}
      hitSlop={markSlop}
      {...rest}
      onPress={() => {
        // Both calls use this render's `value`, so they agree: if it is false, the handle and
        // `onChange` both get true.
        handle.setValue(!value);
        onChange?.(!value);
      }}
      style={(state) => [styles.row, style, feedbackOf(state)]}
    >
      <View style={styles.box}>{value && <Icon name={iconConstants.check} style={styles.tick} />}</View>
      {renderText(children, { category: "p2", style: styles.label })}
    </Pressable>
  );
}
