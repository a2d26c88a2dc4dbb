/*
 * Wraps content in an animated view whose opacity runs from 0 to 1 once after mounting.
 */
import { useEffect, useRef } from "react";
import { Animated, type ViewProps } from "react-native";

const DURATION = 140;

/** Fades its content in, and removes it without an animation. */
export function FadeIn({ style, ...rest }: ViewProps) {
  const opacity = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const fade = Animated.timing(opacity, { toValue: 1, duration: DURATION, useNativeDriver: false });
    fade.start();
    // Stops a fade that is still running when the view unmounts.
    return () => fade.stop();
  }, [opacity]);
  return <Animated.View {...rest} style={[style, { opacity }]} />;
}
