import { useRef, useState } from "react";
import { PanResponder, View, type ViewProps } from "react-native";
import { isSideways, swipeOf } from "./swipe";

export interface GestureRecognizerProps extends ViewProps {
  onSwipeLeft?: () => unknown;
  onSwipeRight?: () => unknown;
}

/** Reports swipes to the side over its content, which keeps its presses and scrolls up and down. */
export function GestureRecognizer({ onSwipeLeft, onSwipeRight, ...rest }: GestureRecognizerProps) {
  const reports = useRef({ left: onSwipeLeft, right: onSwipeRight });
  reports.current = { left: onSwipeLeft, right: onSwipeRight };
  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, move) => isSideways(move),
      onPanResponderRelease: (_, move) => {
        const side = swipeOf(move);
        if (side) reports.current[side]?.();
      },
    }),
  );
  return <View {...rest} {...responder.panHandlers} />;
}
