import { type ReactNode, useEffect, useRef, useState } from "react";
import { AccessibilityInfo, Animated, Easing, ScrollView, StyleSheet } from "react-native";

export interface TextTickerProps {
  children: ReactNode;
  /**
   * Milliseconds in which the text moves from its start to its end. By default, they depend on the text's length, so
   * that the speed is always the same.
   */
  duration?: number;
  /** Milliseconds to wait before each movement. */
  marqueeDelay?: number;
  /** By default, the text moves back and forth endlessly. If false, it moves to its end and back only once. */
  loop?: boolean;
}

const MS_PER_POINT = 25;

/**
 * A text that scrolls to its end and back if it is too wide for its container. For learners who prefer reduced motion,
 * the text doesn't move, and is cut off or wraps like any other text.
 */
export function TextTicker({ children, duration, marqueeDelay = 1500, loop = true }: TextTickerProps) {
  const [place, setPlace] = useState(0);
  const [line, setLine] = useState(0);
  const offset = useRef(new Animated.Value(0)).current;
  const [isStill, setStill] = useState(false);
  const hidden = place > 0 ? Math.max(0, Math.ceil(line - place)) : 0;

  useEffect(() => {
    AccessibilityInfo.isReduceMotionEnabled().then(setStill, () => undefined);
  }, []);
  useEffect(() => {
    offset.setValue(0);
    if (hidden === 0 || isStill) return;
    const glide = (toValue: number) =>
      Animated.timing(offset, {
        toValue,
        duration: duration ?? hidden * MS_PER_POINT,
        delay: marqueeDelay,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: true,
      });
    const thereAndBack = Animated.sequence([glide(-hidden), glide(0)]);
    const movement = loop ? Animated.loop(thereAndBack) : thereAndBack;
    movement.start();
    return () => movement.stop();
  }, [hidden, isStill, duration, marqueeDelay, loop, offset]);

  if (isStill) return children;
  return (
    // A line can only be wider than its container if it is in a scroll view.
    <ScrollView
      horizontal
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      style={styles.line}
      onLayout={({ nativeEvent }) => setPlace(nativeEvent.layout.width)}
      onContentSizeChange={setLine}
    >
      <Animated.View style={{ transform: [{ translateX: offset }] }}>{children}</Animated.View>
    </ScrollView>
  );
}

// A scroll view has `flexGrow: 1` by default. On phones, it would then take all the free height, even in a parent that
// is only as high as its content.
const styles = StyleSheet.create({ line: { flexGrow: 0 } });
