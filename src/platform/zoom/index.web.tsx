import { useEffect, useRef } from "react";
import { View } from "react-native";
import type { ZoomViewProps } from "./contract";
import { type Followed, followFingers } from "./fingers.web";

/**
 * Content that can be zoomed with two fingers or the wheel, and moved with one finger or the mouse while it is larger
 * than its frame.
 */
export function ZoomView(props: ZoomViewProps) {
  const { width, height, scale, children } = props;
  const frame = useRef<View>(null);
  const latest = useRef(props);
  const followed = useRef<Followed>(undefined);
  useEffect(() => {
    latest.current = props;
  });

  useEffect(() => {
    const view = frame.current as unknown as HTMLElement;
    followed.current = followFingers(view, () => latest.current);
    return followed.current.end;
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new frame size also resets the zoom
  useEffect(() => followed.current?.rest(scale), [scale, width, height]);

  return (
    <View ref={frame} style={{ width, height, overflow: "hidden" }}>
      <View style={{ width, height }}>{children}</View>
    </View>
  );
}
