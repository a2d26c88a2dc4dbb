/*
 * Draws a switch whose state belongs to the parent. A press reports the opposite of `checked`
 * through `onChange`, and the thumb moves only once the parent passes the new value back. The
 * drawn mark is a component of its own, so a row that handles presses itself can show it without a
 * second pressable inside.
 */
import { useEffect, useRef } from "react";
import { Animated, Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from "react-native";
import { useKittenTheme } from "@/ui-mobile/theme";
import { checkStyles, markSlop } from "./checkStyles";
import { feedbackOf } from "./feedback";
import { renderText, type Slot } from "./slot";
import type { Status } from "./status";

export interface ToggleProps extends Omit<PressableProps, "children" | "style"> {
  checked?: boolean;
  onChange?: (checked: boolean) => void;
  status?: Status;
  children?: Slot;
  style?: StyleProp<ViewStyle>;
}

interface ToggleMarkProps {
  checked?: boolean;
  status?: Status;
  disabled?: boolean;
}

const OFF = 3;
const ON = 23;

/** The thumb's way from one side to the other: short, and not at all on the first drawing. */
function useThumb(isOn: boolean) {
  const toValue = isOn ? ON : OFF;
  const left = useRef(new Animated.Value(toValue)).current;
  const place = useRef(toValue);
  useEffect(() => {
    // The effect also runs after the first drawing, when the thumb is already in place.
    if (place.current === toValue) return;
    place.current = toValue;
    const move = Animated.timing(left, { toValue, duration: 120, useNativeDriver: false });
    move.start();
    // A change in mid-move stops the old animation, and the new one starts from where the thumb
    // is.
    return () => move.stop();
  }, [left, toValue]);
  return left;
}

/** A switch as it is drawn, for rows that are switches themselves. */
export function ToggleMark({ checked = false, status = "basic", disabled = false }: ToggleMarkProps) {
  const styles = checkStyles(useKittenTheme(), status, checked, disabled);
  const translateX = useThumb(checked);
  return (
    <View style={styles.track}>
      <Animated.View style={[styles.thumb, { transform: [{ translateX }] }]} />
    </View>
  );
}

export function Toggle(props: ToggleProps) {
  const { checked = false, onChange, status = "basic", children, style, ...rest } = props;
  const disabled = Boolean(rest.disabled);
  const styles = checkStyles(useKittenTheme(), status, checked, disabled);
  return (
    <Pressable
      role="switch"
      aria-checked={checked}
      hitSlop={markSlop}
      {...rest}
      onPress={() => onChange?.(!checked)}
      style={(state) => [styles.row, style, feedbackOf(state)]}
    >
      <ToggleMark checked={checked} status={status} disabled={disabled} />
      {renderText(children, { category: "p2", style: styles.label })}
    </Pressable>
  );
}
