/*
 * Wraps its children in a view that claims a touch once it moves in a reported direction, and
 * calls the matching callback on release. A claim needs more than 10 points but a report at least
 * 50, so a movement of 30 is claimed without a report.
 */
import { useRef, useState } from "react";
import { PanResponder, View, type ViewProps } from "react-native";
import { flingOf, isSideways, isUpright, type Move, swipeOf } from "./swipe";

export interface GestureRecognizerProps extends ViewProps {
  onSwipeLeft?: () => unknown;
  onSwipeRight?: () => unknown;
  onSwipeUp?: () => unknown;
  onSwipeDown?: () => unknown;
}

/**
 * Reports horizontal or vertical swipes over its children. The children can still be pressed, and can scroll
 * in the other direction.
 */
export function GestureRecognizer(props: GestureRecognizerProps) {
  const { onSwipeLeft, onSwipeRight, onSwipeUp, onSwipeDown, ...rest } = props;
  const given = { left: onSwipeLeft, right: onSwipeRight, up: onSwipeUp, down: onSwipeDown };
  const reports = useRef(given);
  reports.current = given;
  // The responder is created once. It reads the callbacks through the ref, so it calls those of
  // the latest render.
  const [responder] = useState(() => {
    const isOurs = (move: Move) => {
      const { left, right, up, down } = reports.current;
      // Vertical movements are claimed only if `up` or `down` is given; otherwise they stay with a
      // scroll view inside.
      return up || down ? isUpright(move) || (Boolean(left || right) && isSideways(move)) : isSideways(move);
    };
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, move) => isOurs(move),
      onPanResponderRelease: (_, move) => {
        const side = swipeOf(move) ?? flingOf(move);
        if (side) reports.current[side]?.();
      },
    });
  });
  return <View {...rest} {...responder.panHandlers} />;
}
