/*
 * Draws an on/off switch whose thumb slides when the value changes. `Toggle` gets its value from
 * `useFlag`, handles the press and leaves the drawing to `ToggleMark`, which takes a plain
 * `checked` and knows nothing of presses or forms. The thumb's position lives in an animated value
 * inside `useThumb`, so a slide doesn't render the component again.
 */
import { useEffect, useRef } from "react";
import { Animated, Pressable, View } from "react-native";
import { checkStyles, markSlop } from "@/ui-mobile/controls";
import { feedbackOf } from "@/ui-mobile/press";
import { getMappedStatus, renderText, type StatusInput } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";
import { type FlagProps, useFlag } from "./flag";
import { useFieldHandle, type ValueHandle } from "./held";

export type ToggleHandle = ValueHandle<boolean>;

export interface ToggleProps extends FlagProps<ToggleHandle> {
  onToggle?: (checked: boolean) => void;
}

interface ToggleMarkProps {
  checked?: boolean;
  status?: StatusInput;
  disabled?: boolean;
}

/**
 * Offsets of the thumb, used as `translateX`. Switching on moves it by 23 - 3 = 20.
 */
const OFF = 3;
const ON = 23;

/** Animates the thumb when the value changes, but not on the first render. */
function useThumb(isOn: boolean) {
  const toValue = isOn ? ON : OFF;
  const left = useRef(new Animated.Value(toValue)).current;
  const place = useRef(toValue);
  useEffect(() => {
    // `place` holds the last target. On mount it equals `toValue`, so nothing moves.
    if (place.current === toValue) return;
    place.current = toValue;
    const move = Animated.timing(left, { toValue, duration: 120, useNativeDriver: false });
    move.start();
    // Stops a slide that is still running when the value changes again or the switch unmounts. The
    // next slide starts from where the thumb stands.
    return () => move.stop();
  }, [left, toValue]);
  return left;
}

/** Only the visible part of a switch, for rows that act as a switch themselves. */
export function ToggleMark({ checked = false, status, disabled = false }: ToggleMarkProps) {
  const styles = checkStyles(useKittenTheme(), getMappedStatus(status || "basic"), checked, disabled);
  const translateX = useThumb(checked);
  return (
    <View style={styles.track}>
      <Animated.View style={[styles.thumb, { transform: [{ translateX }] }]} />
    </View>
  );
}

/** A switch. If the caller doesn't pass `checked`, the switch keeps its own value, which a form reads through `ref`. */
export function Toggle(props: ToggleProps) {
  const { checked, defaultValue, onToggle, status, children, style, ref, ...rest } = props;
  const { value, handle } = useFlag(defaultValue, checked);
  // There is no inner control to extend, so the returned ref is ignored. The handle of the first
  // render is kept, which works because its methods read and write a ref.
  useFieldHandle<object, ToggleHandle>(ref, () => handle);
  const disabled = Boolean(rest.disabled);
  const styles = checkStyles(useKittenTheme(), getMappedStatus(status || "basic"), value, disabled);
  return (
    <Pressable
      role="switch"
      aria-checked={value}
      hitSlop={markSlop}
      {...rest}
      onPress={() => {
        // The value is stored before the callback runs, so a form that reads the handle inside
        // `onToggle` gets the new value.
        handle.setValue(!value);
        onToggle?.(!value);
      }}
      style={(state) => [styles.row, style, feedbackOf(state)]}
    >
      <ToggleMark checked={value} status={status} disabled={disabled} />
      {renderText(children, { category: "p2", style: styles.label })}
    </Pressable>
  );
}
