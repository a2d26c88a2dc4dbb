/*
 * Wraps a slide player with two independent notices: a faint text that jumps to a random place
 * every three seconds, and a message of the school shown as a toast for ten seconds. A timer in
 * `useMark` creates each new mark, and the wrapper draws it above the player without catching
 * touches.
 */
import { type ComponentType, useEffect, useState } from "react";
import { View } from "react-native";
import { positions, toast } from "@/ui-mobile/overlay";
import { Text } from "@/ui-mobile/text";
import { type SlideProps, showWaterMark } from "../core";

const PERIOD_MS = 3000;
const MESSAGE_MS = 10_000;
/** Estimated width of a character. */
const CHARACTER_WIDTH = 10;
const colours = [
  "rgba(108,122,137,0.3)",
  "rgba(45,85,225,0.3)",
  "rgba(91,133,130,0.3)",
  "rgba(207,97,133,0.3)",
];

interface Mark {
  text: string;
  color: string;
  top: number;
  left: number;
}

/**
 * Gives a whole number from 1 up to `room`, or 1 if `room` is zero or negative. On a slide 360
 * wide, a text of 20 characters leaves 360 - 200 = 160, so `left` is between 1 and 160.
 */
const within = (room: number) => Math.max(1, Math.floor(Math.random() * room + 1));

/** Alternates between the e-mail address and the phone number. If one is missing, the other is always used. */
function nextMark(
  { email, mobile }: { email?: string | null; mobile?: string | null },
  isEmailsTurn: boolean,
  { width, height }: SlideProps["dimensions"],
): Mark | undefined {
  // `||` makes an empty string count as missing, just like null.
  const text = (isEmailsTurn ? email || mobile : mobile || email) ?? "";
  if (!text) return undefined;
  return {
    text,
    color: colours[Math.floor(Math.random() * colours.length)],
    top: within(height - 100),
    left: within(width - CHARACTER_WIDTH * text.length),
  };
}

function useMark({ params, dimensions }: SlideProps): Mark | undefined {
  const { isWatermarkEnabled, isUserDataWaterMarkDisabled, email, mobile } = params;
  // The effect depends on the two numbers, so a new `dimensions` object of the same size doesn't
  // restart the timer.
  const { width, height } = dimensions;
  const [mark, setMark] = useState<Mark>();
  const isShown = isWatermarkEnabled && !isUserDataWaterMarkDisabled;
  useEffect(() => {
    if (!isShown) return;
    let isEmailsTurn = true;
    const move = () => {
      setMark(nextMark({ email, mobile }, isEmailsTurn, { width, height }));
      isEmailsTurn = !isEmailsTurn;
    };
    move();
    const timer = setInterval(move, PERIOD_MS);
    return () => clearInterval(timer);
  }, [isShown, email, mobile, width, height]);
  // The last mark stays in the state when the effect ends, so it has to be held back here.
  return isShown ? mark : undefined;
}

/** Overlays the slide with the learner's e-mail address or phone number, if the school has enabled this. */
export function connectWatermark<Props extends SlideProps>(Player: ComponentType<Props>) {
  function MarkedSlide(props: Props) {
    const { isWatermarkEnabled, wmarkMessage } = props.params;
    const mark = useMark(props);
    useEffect(() => {
      if (!isWatermarkEnabled || !wmarkMessage) return;
      const options = { duration: MESSAGE_MS, position: positions.TOP, hideOnPress: false };
      const message = toast.show(String(wmarkMessage), options);
      return () => toast.hide(message);
    }, [isWatermarkEnabled, wmarkMessage]);
    // This check must come after the hooks, which have to run in the same order in every render.
    // The toast therefore also appears on slides without an overlay.
    if (!showWaterMark(props.data.type)) return <Player {...props} />;
    return (
      <View style={{ flex: 1 }}>
        <Player {...props} />
        {mark && (
          <Text
            pointerEvents="none"
            numberOfLines={1}
            style={{
              position: "absolute",
              top: mark.top,
              left: mark.left,
              color: mark.color,
              textShadowColor: "rgba(0,0,0,0.2)",
              textShadowRadius: 1,
            }}
          >
            {mark.text}
          </Text>
        )}
      </View>
    );
  }
  return MarkedSlide;
}
