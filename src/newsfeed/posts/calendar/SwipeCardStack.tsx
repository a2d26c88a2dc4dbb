import { type ReactNode, useEffect, useRef, useState } from "react";
import { Animated, Pressable, StyleSheet } from "react-native";
import { GestureRecognizer } from "@/ui-mobile/kit";

interface SwipeCardStackProps<Item> {
  itemHeight: number;
  data: readonly Item[];
  keyOf: (item: Item) => string;
  renderItem: (item: Item) => ReactNode;
  onPress: (item: Item) => unknown;
}

/** Milliseconds after a swipe in which a click is ignored. */
const AFTER_FLING = 100;

/** The next cards lie behind the current card, with their lower edges visible. Earlier cards are invisible. */
const poseAt = (place: number, position: Animated.Value, itemHeight: number) => {
  const step = Math.min(50, itemHeight / 10);
  const inputRange = [place - 1, place, place + 1];
  return {
    opacity: position.interpolate({ inputRange, outputRange: [1, 1, 0], extrapolate: "clamp" }),
    transform: [
      { translateY: position.interpolate({ inputRange, outputRange: [step, 0, -100] }) },
      { scale: position.interpolate({ inputRange, outputRange: [0.85, 1, 1.3] }) },
    ],
  };
};

export function SwipeCardStack<Item>(props: SwipeCardStackProps<Item>) {
  const { itemHeight, data, keyOf, renderItem, onPress } = props;
  const position = useRef(new Animated.Value(0)).current;
  const [index, setIndex] = useState(0);
  useEffect(() => {
    Animated.spring(position, { toValue: index, useNativeDriver: false }).start();
  }, [index, position]);
  const last = data.length - 1;
  const flungAt = useRef(0);
  const fling = (step: number) => {
    flungAt.current = Date.now();
    setIndex((now) => Math.min(Math.max(now + step, 0), last));
  };
  // After a swipe with the mouse, the browser also sends a click.
  const press = (item: Item) => {
    if (Date.now() - flungAt.current > AFTER_FLING) onPress(item);
  };
  return (
    <GestureRecognizer
      style={[styles.stack, { height: itemHeight }]}
      onSwipeUp={() => fling(1)}
      onSwipeDown={() => fling(-1)}
    >
      {data.map((item, place) => (
        <Animated.View
          key={keyOf(item)}
          aria-hidden={place !== index}
          // Earlier cards are transparent, but still lie on top of the current card and would catch its taps.
          pointerEvents={place === index ? "auto" : "none"}
          style={[
            styles.card,
            { height: itemHeight, zIndex: data.length - place },
            poseAt(place, position, itemHeight),
          ]}
        >
          <Pressable role="button" onPress={() => press(item)}>
            {renderItem(item)}
          </Pressable>
        </Animated.View>
      ))}
    </GestureRecognizer>
  );
}

const styles = StyleSheet.create({
  // `userSelect` prevents a swipe with the mouse from selecting text.
  stack: { width: "100%", userSelect: "none" },
  card: { position: "absolute", left: 0, right: 0, alignItems: "center", justifyContent: "center" },
});
