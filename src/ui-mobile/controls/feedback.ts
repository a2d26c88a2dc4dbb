import { type PressableStateCallbackType, StyleSheet } from "react-native";

/** The smallest side of an area that a finger hits safely. */
export const TOUCH_SIZE = 44;

/** How far a smaller control reaches beyond its edges. */
export const slopFor = (height: number) => (height < TOUCH_SIZE ? (TOUCH_SIZE - height) / 2 : undefined);

/**
 * Lets a line of words be pressed beside the words, too, and moves nothing around it. In browsers, `hitSlop` has no
 * effect.
 */
export const lineReach = { padding: 12, margin: -12 } as const;

export const feedback = StyleSheet.create({ pressed: { opacity: 0.7 }, hovered: { opacity: 0.9 } });

/** What a pressable looks like under a finger or a mouse pointer. */
export const feedbackOf = (state: PressableStateCallbackType & { hovered?: boolean }) =>
  state.pressed ? feedback.pressed : state.hovered && feedback.hovered;
