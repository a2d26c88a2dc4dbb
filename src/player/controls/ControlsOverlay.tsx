import { type ReactNode, useState } from "react";
import { Pressable, type StyleProp, View, type ViewStyle } from "react-native";
import { useScreenReader } from "@/platform/screen-reader";
import {
  allowToggleControls,
  controlsFocused,
  isMediaImage,
  showControls,
  showControlsForcefully,
  showPlayerControls,
  stayFullScreen,
  useCurrentSlide,
  usePlayerStore,
} from "../core";
import { useControlsVisible } from "./useControlsVisible";

/** Whether the controls of the slide in front are to be seen. */
export function useSlideControls(isForced = false) {
  const isReadAloud = useScreenReader();
  const { shownAt, isHeld, mustShow, canToggle } = useCurrentSlide((slide, slider) => ({
    shownAt: slider.show_controls,
    // Whoever comes back from a sheet finds the button that opened it.
    isHeld: slider.controls_focused > 0 || slider.overlay_screen !== "none",
    mustShow: showControlsForcefully(
      slider.video_seeking,
      slide.buffering,
      slide.myType,
      slide.state,
      slide.liveStatus,
    ),
    canToggle: allowToggleControls(slide.myType, slide.state),
  }));
  const isVisible = useControlsVisible(shownAt, isForced || mustShow || isReadAloud);
  const { dispatch } = usePlayerStore();
  const onTap = () => {
    dispatch(showControls(isVisible && canToggle ? 0 : Date.now()));
    stayFullScreen();
  };
  return { isVisible, isReachable: isVisible || isHeld, isReadAloud, onTap };
}

/** Another control may get the focus that this one loses. */
const PASSING_MS = 100;

/** Notes whether a keyboard stands among the controls, and shows what it comes to. */
function useFocusNotes() {
  const { dispatch, getState } = usePlayerStore();
  const [notes] = useState(() => {
    const since = () => getState().sliderState.controls_focused;
    return {
      onFocus: () => {
        dispatch(controlsFocused(Date.now()));
        dispatch(showControls(Date.now()));
      },
      onBlur: () => {
        const left = since();
        setTimeout(() => since() === left && dispatch(controlsFocused(0)), PASSING_MS);
      },
    };
  });
  return notes;
}

interface BarProps {
  children: ReactNode;
  isForced?: boolean;
  style: StyleProp<ViewStyle>;
}

/** Holds controls over the slide. Hidden ones take no touches, but a keyboard that stands among them finds them. */
export function ControlsOverlay({ children, isForced, style }: BarProps) {
  const { isVisible, isReachable } = useSlideControls(isForced);
  return (
    <View
      {...useFocusNotes()}
      pointerEvents={isVisible ? "box-none" : "none"}
      style={[style, { opacity: isVisible ? 1 : 0 }]}
    >
      {isReachable ? children : null}
    </View>
  );
}

/** What a touch of the picture does, for those who have no touch: a keyboard, or a browser that reads aloud. */
export function ControlsSwitch({ style }: { style: StyleProp<ViewStyle> }) {
  const { dispatch } = usePlayerStore();
  const { isVisible, isReadAloud } = useSlideControls();
  const notes = useFocusNotes();
  const canHide = useCurrentSlide(
    ({ myType, state, liveStatus }) => isMediaImage(myType) || showPlayerControls(myType, state, liveStatus),
  );
  if (isReadAloud || !canHide) return null;
  return (
    <Pressable
      {...notes}
      role="button"
      accessibilityLabel={isVisible ? "Hide controls" : "Show controls"}
      pointerEvents="none"
      onPress={() => dispatch(showControls(isVisible ? 0 : Date.now()))}
      style={style}
    />
  );
}
