import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import {
  allowToggleControls,
  showControls,
  showControlsForcefully,
  useCurrentSlide,
  usePlayerStore,
} from "../core";
import { stayFullScreen } from "./fullScreen";
import { useControlsVisible } from "./useControlsVisible";

/** Whether the controls of the slide in front are to be seen. */
export function useSlideControls(isForced = false) {
  const { shownAt, mustShow, canToggle } = useCurrentSlide((slide, slider) => ({
    shownAt: slider.show_controls,
    mustShow: showControlsForcefully(
      slider.video_seeking,
      slide.buffering,
      slide.myType,
      slide.state,
      slide.liveStatus,
    ),
    canToggle: allowToggleControls(slide.myType, slide.state),
  }));
  const isVisible = useControlsVisible(shownAt, isForced || mustShow);
  const { dispatch } = usePlayerStore();
  const onTap = () => {
    dispatch(showControls(isVisible && canToggle ? 0 : Date.now()));
    stayFullScreen();
  };
  return { isVisible, onTap };
}

interface BarProps {
  children: ReactNode;
  isForced?: boolean;
  style: StyleProp<ViewStyle>;
}

/** Holds a bar over the slide. Hidden controls take no touches. */
export function ControlsOverlay({ children, isForced, style }: BarProps) {
  const { isVisible } = useSlideControls(isForced);
  return (
    <View
      pointerEvents={isVisible ? "box-none" : "none"}
      aria-hidden={!isVisible}
      style={[style, { opacity: isVisible ? 1 : 0 }]}
    >
      {isVisible ? children : null}
    </View>
  );
}
