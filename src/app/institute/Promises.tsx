import { useEffect, useRef, useState } from "react";
import { AccessibilityInfo, Animated, Easing, StyleSheet, View } from "react-native";
import { colors } from "./colors";
import { TypedWords } from "./TypedWords";

const grounds = [
  colors.backgroundAnimationColor2,
  colors.backgroundAnimationColor3,
  colors.backgroundAnimationColor4,
  colors.backgroundAnimationColor5,
  colors.backgroundAnimationColor6,
];

/** The text colour for each colour step. The animation begins with step 0. */
const inks = [
  colors.backgroundAnimationColor1,
  colors.textAnimationColor1,
  colors.textAnimationColor2,
  colors.textAnimationColor3,
  colors.textAnimationColor4,
  colors.textAnimationColor5,
];

const stops = grounds.map((_, index) => index);
const LAST_STOP = stops.length - 1;

/** Animates to the background colour of a step. After the last colour, the animation jumps back to the first colour. */
function moveTo(value: Animated.Value, step: number, isMotionReduced: boolean) {
  const to = (toValue: number, duration: number) =>
    Animated.timing(value, {
      toValue,
      duration: isMotionReduced ? 0 : duration,
      easing: Easing.inOut(Easing.quad),
      useNativeDriver: false,
    });
  return step > LAST_STOP ? Animated.sequence([to(LAST_STOP, 10), to(0, 10)]) : to(step, 600);
}

function useGround(step: number, isHeld: boolean) {
  const [value] = useState(() => new Animated.Value(0));
  const isMotionReduced = useRef(false);
  useEffect(() => {
    const keep = (isReduced: boolean) => {
      isMotionReduced.current = isReduced;
    };
    AccessibilityInfo.isReduceMotionEnabled().then(keep, () => undefined);
  }, []);
  useEffect(() => {
    if (isHeld) return;
    const move = moveTo(value, step, isMotionReduced.current);
    move.start();
    return () => move.stop();
  }, [value, step, isHeld]);
  return value.interpolate({ inputRange: stops, outputRange: grounds });
}

interface PromisesProps {
  /** Pauses the colour animation, even in the middle of a transition. */
  isHeld: boolean;
}

/** Advertises the app in animated texts and colours. */
export function Promises({ isHeld }: PromisesProps) {
  const [step, setStep] = useState(0);
  const changeBgColor = (next: number) => {
    if (!isHeld) setStep(next);
  };
  const backgroundColor = useGround(step, isHeld);
  return (
    <Animated.View style={[styles.area, { backgroundColor }]}>
      <View style={[styles.light, styles.upper]} />
      <View style={[styles.light, styles.lower]} />
      <TypedWords color={inks[step]} changeBgColor={changeBgColor} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // The panel below overlaps this area by 24 units, because of its rounded corners.
  area: {
    flex: 1,
    minHeight: 120,
    paddingBottom: 24,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
  },
  light: { position: "absolute", borderRadius: 200, backgroundColor: "rgba(255, 255, 255, 0.16)" },
  upper: { width: 260, height: 260, top: -90, right: -80 },
  lower: { width: 180, height: 180, bottom: -20, left: -70 },
});
