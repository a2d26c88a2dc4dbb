/*
 * Draws a box and its label as one pressable row. It keeps no state: a press reports the opposite
 * of `checked`, and the tick changes only when the caller passes the new value back.
 */
import { Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from "react-native";
import { iconConstants } from "@/assets";
import { useKittenTheme } from "@/ui-mobile/theme";
import { checkStyles, markSlop } from "./checkStyles";
import { feedbackOf } from "./feedback";
import { Icon } from "./Icon";
import { renderText, type Slot } from "./slot";
import type { Status } from "./status";

export interface CheckBoxProps extends Omit<PressableProps, "children" | "style"> {
  checked?: boolean;
  /**
   * Gets the value after the press, so true if the box was empty.
   */
  onChange?: (checked: boolean) => void;
  status?: Status;
  children?: Slot;
  style?: StyleProp<ViewStyle>;
}

export function CheckBox(props: CheckBoxProps) {
  // `disabled` stays in `rest`, because both the styles and the pressable need it. `onPress` is
  // set after `rest`, so callers must listen to `onChange`.
  const { checked = false, onChange, status = "basic", children, style, ...rest } = props;
  const styles = checkStyles(useKittenTheme(), status, checked, Boolean(rest.disabled));
  return (
    <Pressable
      role="checkbox"
      aria-checked={checked}
      hitSlop={markSlop}
      {...rest}
      onPress={() => onChange?.(!checked)}
      style={(state) => [styles.row, style, feedbackOf(state)]}
    >
      <View style={styles.box}>{checked && <Icon name={iconConstants.check} style={styles.tick} />}</View>
      {renderText(children, { category: "p2", style: styles.label })}
    </Pressable>
  );
}
