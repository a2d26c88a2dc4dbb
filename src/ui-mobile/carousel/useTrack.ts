import { useEffect, useRef, useState } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from "react-native";
import { isAtRest, offsetOf, slideAt, type Track } from "./track";

/** Without scroll events for this long, the strip stands still. */
const SETTLED = 100;

/** Follows the strip: which slide is in front, and back to the middle copy when a loop leaves it. */
export function useTrack(track: Track) {
  const strip = useRef<ScrollView>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const aim = useRef<number>(undefined);
  const [held, setActive] = useState(0);
  const active = Math.min(held, track.count - 1);
  useEffect(() => () => clearTimeout(timer.current), []);

  const move = (slide: number, animated: boolean) => {
    aim.current = slide;
    strip.current?.scrollTo({ x: offsetOf(track, slide), y: 0, animated });
  };
  // The tapped dot is marked at once, not when the strip has scrolled there.
  const goTo = (slide: number) => {
    setActive(slide);
    move(slide, true);
  };
  const settle = (offset: number) => {
    aim.current = undefined;
    const slide = slideAt(track, offset);
    setActive(slide);
    if (track.isLooping && isAtRest(track, offset) && Math.abs(offset - offsetOf(track, slide)) > 1)
      move(slide, false);
  };
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => settle(nativeEvent.contentOffset.x), SETTLED);
  };
  // The window may have another width. New slides can arrive while the strip is on its way to one of them: a jump into
  // that would leave it between two, in browsers.
  const onContentSizeChange = () => move(aim.current ?? active, aim.current !== undefined);
  return { active, goTo, stripProps: { ref: strip, onScroll, onContentSizeChange, scrollEventThrottle: 16 } };
}
