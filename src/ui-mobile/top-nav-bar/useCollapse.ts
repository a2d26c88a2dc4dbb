import { type Ref, useImperativeHandle, useRef, useState } from "react";
import { Animated } from "react-native";
import { topNavBar } from "@/ui-mobile/sizes";
import { type ScrollEvent, scrollDirectionOf } from "./scroll";

export interface TopNavBarHandle {
  /** Must be called with every scroll event of the content below the top bar. */
  handleScroll(event: ScrollEvent): void;
}

/**
 * Hides the top bar while the learner scrolls down. Returns the bar's animated height, whether the content is
 * scrolled away from its top, and `show`, which brings the bar back.
 */
export function useCollapse(ref: Ref<TopNavBarHandle> | undefined, hideOnScroll: boolean) {
  const [isScrolledAway, setScrolledAway] = useState(false);
  const [maxHeight] = useState(() => new Animated.Value(topNavBar.HEIGHT));
  const last = useRef({ isShown: true, offset: 0 });

  // The native driver can't animate heights.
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: `show` and `animateTo` do the same after each render
  useImperativeHandle(
    ref,
    () => ({
      handleScroll(event) {
        const offset = event.nativeEvent.contentOffset.y;
        const move = scrollDirectionOf(event, last.current.offset);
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
