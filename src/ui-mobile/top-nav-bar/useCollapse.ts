import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { Animated } from "react-native";
import { topNavBar } from "@/ui-mobile/sizes";
import { moveOf, type ScrollEvent } from "./scroll";

export interface TopNavBarHandle {
  /** Takes every scroll event of the content below the bar. */
  handleScroll(event: ScrollEvent): void;
}

/**
 * How much of the bar shows while the content scrolls, and whether the content has left its top. `show` brings the bar
 * back.
 */
export function useCollapse(ref: Ref<TopNavBarHandle> | undefined, hideOnScroll: boolean) {
  const [isScrolledAway, setScrolledAway] = useState(false);
  const [maxHeight] = useState(() => new Animated.Value(topNavBar.HEIGHT));
  const last = useRef({ isShown: true, offset: 0 });

  // Heights are laid out, which native animations can't do.
  const animateTo = (toValue: number) =>
    Animated.timing(maxHeight, {
      toValue,
      duration: topNavBar.ANIM_DURATION,
      useNativeDriver: false,
    }).start();
  const show = () => {
    if (!last.current.isShown) animateTo(topNavBar.HEIGHT);
    last.current.isShown = true;
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: all versions of the functions do the same
  useImperativeHandle(
    ref,
    () => ({
      handleScroll(event) {
        const offset = event.nativeEvent.contentOffset.y;
        const move = moveOf(event, last.current.offset);
        const isShown = move === "none" ? last.current.isShown : move === "towardsTop";
        setScrolledAway(offset !== 0);
        if (isShown) show();
        if (!isShown && last.current.isShown && hideOnScroll) animateTo(0);
        last.current = { isShown, offset };
      },
    }),
    [hideOnScroll],
  );
  return { maxHeight, isScrolledAway, show };
}
