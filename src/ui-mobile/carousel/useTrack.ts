import { useEffect, useRef, useState } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from "react-native";
import { isAtRest, offsetOf, slideAt, type Track } from "./track";

/** If no scroll event comes for this many milliseconds, scrolling has ended. */
const SETTLED = 100;

/** Tracks which slide is active, and scrolls a looping carousel back to the middle copy of its slides. */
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
  // The tapped dot becomes active at once, before the carousel has scrolled to its slide.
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
  // Scrolls to the active slide again, because its offset depends on the width and number of the slides. If
  // the carousel is still scrolling to a slide, the scrolling stays animated, because in browsers, a jump
  // would leave the carousel between two slides.
  const onContentSizeChange = () => move(aim.current ?? active, aim.current !== undefined);
  return { active, goTo, stripProps: { ref: strip, onScroll, onContentSizeChange, scrollEventThrottle: 16 } };
}
