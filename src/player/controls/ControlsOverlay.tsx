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

/** Visibility of the current slide's controls, and the action for a tap on the slide. */
export function useSlideControls(isForced = false) {
  const isReadAloud = useScreenReader();
  const { shownAt, isHeld, mustShow, canToggle } = useCurrentSlide((slide, slider) => ({
    shownAt: slider.show_controls,
    // Keeps the controls mounted while a sheet is open, so that the focus can return to the button that opened it.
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

/** Milliseconds to wait after a blur, because the focus may only be moving to another control. */
const PASSING_MS = 100;

/** Stores whether one of the controls has the focus, and shows all controls when one of them gets the focus. */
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

/** In browsers, nested "box-none" views would still take presses, so hidden controls also have no size. */
const hidden = { opacity: 0, transform: [{ scale: 0 }] };

interface BarProps {
  children: ReactNode;
  isForced?: boolean;
  style: StyleProp<ViewStyle>;
}

/**
 * Overlay with the controls of a slide. Hidden controls ignore touches, but stay mounted while one of them has the
 * focus.
 */
export function ControlsOverlay({ children, isForced, style }: BarProps) {
  const { isVisible, isReachable } = useSlideControls(isForced);
  return (
    <View
      {...useFocusNotes()}
      pointerEvents={isVisible ? "box-none" : "none"}
      style={[style, !isVisible && hidden]}
    >
      {isReachable ? children : null}
    </View>
  );
}

/**
 * Button for keyboard users that shows and hides the controls, like a tap on the slide. With a screen reader, the
 * controls are always visible and need no button.
 */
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
