/*
 * Plays an endless-looking typing effect beside a blinking cursor. An iterator supplies frames,
 * each with a text, a pause and optionally a key tick or a colour step for the parent, and each
 * timer schedules the next. The iterator lives in state, so after a pause in the background the
 * animation goes on with the next frame instead of starting over.
 */
import { useEffect, useRef, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { appState } from "@/platform/app-state";
import { haptics } from "@/platform/haptics";
import { Text } from "@/ui-mobile/text";
import { typedWords } from "./typing";

const START_DELAY = 1000;
const BLINK = 500;

function Cursor({ color }: { color: string }) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    // With no duration, the opacity jumps after the delay instead of fading. One full blink takes
    // 1000 ms.
    const to = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 0, delay: BLINK, useNativeDriver: true });
    const blinking = Animated.loop(Animated.sequence([to(0), to(1)]));
    blinking.start();
    return () => blinking.stop();
  }, [opacity]);
  return <Animated.View style={[styles.cursor, { backgroundColor: color, opacity }]} />;
}

/** False while the app is in the background, so that the animation pauses. */
function useIsInFront(): boolean {
  const [isInFront, setInFront] = useState(appState.getPhase() === "active");
  useEffect(() => appState.subscribe((phase) => setInFront(phase === "active")), []);
  return isInFront;
}

interface TypedWordsProps {
  color: string;
  changeBgColor: (step: number) => void;
}

/** A typing animation with the app's advantages. Hidden from screen readers. */
export function TypedWords({ color, changeBgColor }: TypedWordsProps) {
  const [text, setText] = useState("");
  const [frames] = useState(typedWords);
  // Holds the latest callback without making it a dependency of the effect. The parent creates a
  // new function on each render, which would otherwise clear the timer and start the delay again.
  const change = useRef(changeBgColor);
  change.current = changeBgColor;
  const isInFront = useIsInFront();
  useEffect(() => {
    if (!isInFront) return;
    const next = () => {
      const frame = frames.next().value;
      setText(frame.text);
      if (frame.isKey) haptics.tick();
      if (frame.colourStep) change.current(frame.colourStep);
      timer = setTimeout(next, frame.pause);
    };
    let timer = setTimeout(next, START_DELAY);
    return () => clearTimeout(timer);
  }, [frames, isInFront]);
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.line}>
      <Text category="h4" style={[styles.words, { color }]}>
        {text}
      </Text>
      <Cursor color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", minHeight: 40 },
  words: { fontSize: 30, lineHeight: 40, textAlign: "center" },
  cursor: { width: 3, height: 32, borderRadius: 2, marginLeft: 3 },
});
