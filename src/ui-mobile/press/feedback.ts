import { type PressableStateCallbackType, StyleSheet } from "react-native";

/** The smallest width and height at which a finger reliably hits a control. */
export const TOUCH_SIZE = 44;

/** Returns how far the touch area of a control must extend beyond its edges to reach `TOUCH_SIZE`. */
export const slopFor = (height: number) => (height < TOUCH_SIZE ? (TOUCH_SIZE - height) / 2 : undefined);

export const feedback = StyleSheet.create({ pressed: { opacity: 0.7 }, hovered: { opacity: 0.9 } });

/** The style of a pressable while it is pressed or hovered over. */
export const feedbackOf = (state: PressableStateCallbackType & { hovered?: boolean }) =>
  state.pressed ? feedback.pressed : state.hovered && feedback.hovered;
