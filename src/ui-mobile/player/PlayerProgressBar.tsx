/*
 * Draws the seek bar of a player and turns touches, arrow keys and screen reader actions into
 * callbacks. It keeps no position of its own: the parent passes in `played` and `buffered`, and
 * the bar moves when the parent answers `onTouch` or `onStep` with new props. A touch reports raw
 * distances through `onTouch` until `onRelease` ends it, while keys and accessibility actions
 * report a direction through `onStep`.
 */
import { type GestureResponderEvent, View } from "react-native";
import { onKeys } from "@/ui-mobile/press";
import { useKittenTheme } from "@/ui-mobile/theme";

export interface PlayerProgressBarProps {
  progressBarHeight: number;
  progressBarBottom: number;
  progressLineHeight: number;
  progressBarWidth: number;
  /**
   * Gap between the left edge of the touch area and the start of the drawn line. Distances passed
   * to `onTouch` include this gap.
   */
  progressBarSide: number;
  seekButtonRadius: number;
  /** Fractions of the whole duration, from 0 to 1. */
  played: number;
  buffered: number;
  /** The position for screen readers. */
  value: { now: number; max: number; text: string };
  /** Called while a finger is on the bar, with its distance from the bar's left edge. */
  onTouch: (x: number) => void;
  /**
   * Called when the finger lifts, and also when the system takes the gesture away, so a drag that
   * has started doesn't stay open in the parent.
   */
  onRelease: () => void;
  onStep: (direction: 1 | -1) => void;
}

/**
 * Right and up step forwards, left and down step backwards. Other keys have no entry, and the
 * missing value is what marks them as not handled.
 */
const steps: Record<string, 1 | -1> = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 };

export function PlayerProgressBar(props: PlayerProgressBarProps) {
  // The seek button is centred on the end of the played part. With a side of 16, a width of 300, a
  // radius of 8 and `played` at 0.5, its left edge is at 16 + 150 - 8 = 158 and its centre at 166.
  const { progressLineHeight: height, progressBarWidth: width, progressBarSide: side } = props;
  // The fractions aren't clamped here. A `played` of 1.1 would draw the fill and the button beyond
  // the end of the line.
  const { seekButtonRadius: radius, played, value, onTouch, onRelease } = props;
  const colors = useKittenTheme();
  const fill = { position: "absolute", left: 0, height, borderRadius: 2 } as const;
  // The result tells whether the key was one of the arrows, so that other keys can be told apart
  // from those that moved the position.
  const onKey = (key: string) => {
    if (steps[key]) props.onStep(steps[key]);
    return Boolean(steps[key]);
  };
  // `locationX` is relative to the view that was touched. The line and the button have
  // `pointerEvents="none"`, so that view is the whole bar; otherwise a touch on the button would
  // be measured from the button's own edge.
  const touch = ({ nativeEvent }: GestureResponderEvent) => onTouch(nativeEvent.locationX);
  return (
    <View
      accessible
      tabIndex={0}
      {...onKeys(onKey)}
      role="slider"
      aria-valuenow={value.now}
      aria-valuemin={0}
      aria-valuemax={value.max}
      aria-valuetext={value.text}
      accessibilityLabel="Position"
      accessibilityActions={[{ name: "increment" }, { name: "decrement" }]}
      onAccessibilityAction={({ nativeEvent }) =>
        props.onStep(nativeEvent.actionName === "increment" ? 1 : -1)
      }
      style={{
        position: "absolute",
        left: 0,
        right: 0,
        bottom: props.progressBarBottom,
        height: props.progressBarHeight,
      }}
      onStartShouldSetResponder={() => true}
      onMoveShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={touch}
      onResponderMove={touch}
      onResponderRelease={onRelease}
      onResponderTerminate={onRelease}
    >
      <View
        pointerEvents="none"
        style={{
          position: "absolute",
          left: side,
          top: radius,
          width,
          height,
          borderRadius: 2,
          backgroundColor: colors["color-basic-transparent-500"],
        }}
      >
        <View
          style={[fill, { width: width * props.buffered, backgroundColor: colors["color-primary-200"] }]}
        />
        <View style={[fill, { width: width * played, backgroundColor: colors["color-primary-500"] }]} />
      </View>
      <View
        pointerEvents="none"
        style={{
          position: "absolute",
          top: height - 1,
          left: side + width * played - radius,
          width: 2 * radius,
          height: 2 * radius,
          borderRadius: radius,
          backgroundColor: colors["color-primary-500"],
        }}
      />
    </View>
  );
}
