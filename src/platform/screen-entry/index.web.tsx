import { useEffect, useState } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import { type ScreenEntry as Contract, HasEntered } from "./contract";

export { useHasEntered } from "./contract";

const DURATION = 200;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  entering: {
    animationKeyframes: [{ from: { opacity: 0, transform: [{ translateX: 32 }] } }],
    animationDuration: `${DURATION}ms`,
    animationTimingFunction: "ease-out",
  } as ViewStyle,
});

const isMotionWelcome = () => !window.matchMedia?.("(prefers-reduced-motion: reduce)").matches;

/**
 * The animation style is removed when the animation has ended. If the style stayed, browsers would restart the
 * animation whenever the screen is shown again.
 */
export const ScreenEntry: Contract = ({ children }) => {
  const [isEntering, setEntering] = useState(isMotionWelcome);
  useEffect(() => {
    const done = setTimeout(() => setEntering(false), DURATION);
    return () => clearTimeout(done);
  }, []);
  return (
    <HasEntered value={!isEntering}>
      <View style={[styles.screen, isEntering && styles.entering]}>{children}</View>
    </HasEntered>
  );
};
