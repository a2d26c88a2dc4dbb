/*
 * Starts haptic feedback on phones without making the caller wait for it.
 */
import { AndroidHaptics, ImpactFeedbackStyle, impactAsync, performAndroidHapticsAsync } from "expo-haptics";
import { Platform, Vibration } from "react-native";
import type { Haptics } from "./contract";

const tickOnce = () =>
  Platform.OS === "android"
    ? performAndroidHapticsAsync(AndroidHaptics.Keyboard_Tap)
    : impactAsync(ImpactFeedbackStyle.Medium);

export const haptics: Haptics = {
  // The caller gets no promise, so a failed tick must be caught here, or it would be an unhandled
  // rejection.
  tick: () => void tickOnce().catch(() => undefined),
  vibrate: () => Vibration.vibrate(),
};
