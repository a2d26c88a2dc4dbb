import { useEffect, useState } from "react";
import { View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import type { ZoomViewProps } from "./contract";
import { keepIn, type Place, pinch } from "./place";

/** Minimum length of a drag. It must be smaller than the length at which the surrounding pager takes over the drag. */
const SHORTEST_DRAG = 3;
const atRest: Place = { scale: 1, x: 0, y: 0 };

/** Content that can be zoomed with two fingers, and moved with one finger while it is larger than its frame. */
export function ZoomView(props: ZoomViewProps) {
  const { width, height, scale, minScale, maxScale, onScale, children } = props;
  const frame = { width, height, minScale, maxScale };
  const place = useSharedValue(atRest);
  const start = useSharedValue({ ...atRest, fromX: 0, fromY: 0 });
  const [isEnlarged, setEnlarged] = useState(false);
  const report = (now: number) => {
    setEnlarged(now > 1);
    onScale?.(now);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new frame size also resets the zoom
  useEffect(() => {
    place.set(withTiming({ scale, x: 0, y: 0 }));
    report(scale);
  }, [scale, width, height]);

  const pinching = Gesture.Pinch()
    .withTestId("pinch")
    .onStart(({ focalX, focalY }) => {
      start.set({ ...place.get(), fromX: focalX - width / 2, fromY: focalY - height / 2 });
    })
    .onUpdate((event) => {
      const { fromX, fromY, ...begun } = start.get();
      const to = { x: event.focalX - width / 2, y: event.focalY - height / 2 };
      const next = pinch(begun, event.scale, { x: fromX, y: fromY }, to, frame);
      place.set(next);
      scheduleOnRN(report, next.scale);
    });
  const moving = Gesture.Pan()
    .enabled(isEnlarged)
    .maxPointers(1)
    .minDistance(SHORTEST_DRAG)
    .onStart(() => {
      start.set({ ...place.get(), fromX: 0, fromY: 0 });
    })
    .onUpdate(({ translationX, translationY }) => {
      const { scale: size, x, y } = start.get();
      place.set(keepIn({ scale: size, x: x + translationX, y: y + translationY }, frame));
    });

  const style = useAnimatedStyle(() => {
    const { scale: size, x, y } = place.get();
    return { transform: [{ translateX: x }, { translateY: y }, { scale: size }] };
  });
  return (
    <GestureDetector gesture={Gesture.Simultaneous(pinching, moving)}>
      <View style={{ width, height, overflow: "hidden" }}>
        <Animated.View style={[{ width, height }, style]}>{children}</Animated.View>
      </View>
    </GestureDetector>
  );
}
