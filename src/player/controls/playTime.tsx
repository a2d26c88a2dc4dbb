import { useEffect, useRef, useState } from "react";
import { Animated, View } from "react-native";
import { PlayTimeRestrictionStates } from "@/core/enums";
import { useStore } from "@/core/store";
import { secondsToHHMMSS } from "@/core/utils";
import { I18n } from "@/i18n";
import { device } from "@/platform/device";
import { PlayTimeLeft as PlayTimeLeftView } from "@/ui-mobile/player";
import { moderateScale } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { DefaultTheme, useCurrentSlide } from "../core";

const { TIME_LIMIT_REACHED, TIME_LIMIT_WARNING } = PlayTimeRestrictionStates;

/**
 * The play time that the learner has left in this course, if the school limits it. It is shown only for slides that
 * count towards the limit.
 */
export function usePlayTime() {
  const { currentCoursePlayTimeRestrictionDetails: allowance, shouldCurrentLessonShowPlayTime } = useStore(
    "selectCurrentCoursePlayTimeRestrictionDetails",
    "selectShouldCurrentLessonShowPlayTime",
  );
  const { isCounted, left, isPlaying } = useCurrentSlide((slide, slider, { slideInfo }) => ({
    isCounted: Boolean(slideInfo[slide.mySlideId]?.shouldShowPlayTime),
    left: slider.playTimeLeft,
    isPlaying: slide.state === "playing",
  }));
  return {
    isShown: Boolean(shouldCurrentLessonShowPlayTime && isCounted),
    // `left` was last updated shortly before the limit was reached, so it may still be above 0.
    seconds:
      allowance?.playTimeState === TIME_LIMIT_REACHED ? 0 : (left ?? allowance?.remainingAllocatedTime ?? 0),
    state: allowance?.playTimeState,
    isPlaying,
  };
}

export function PlayTimeLeft({ isOverMedia }: { isOverMedia: boolean }) {
  const { isShown, seconds, state } = usePlayTime();
  if (!isShown) return null;
  return (
    <PlayTimeLeftView
      isWarning={state === TIME_LIMIT_REACHED || state === TIME_LIMIT_WARNING}
      remainingAllocatedTime={secondsToHHMMSS(seconds)}
      isOverMedia={isOverMedia}
    />
  );
}

/**
 * Replaces the slide when the learner has used up the play time that the school allows. The background is
 * dark like that of a video, so that the player's controls are readable on it.
 */
export function PlayTimeOverlay() {
  const { width, height } = device.getWindowSize();
  const isWide = width > height;
  const margins = { marginTop: isWide ? 0 : moderateScale(13), marginLeft: isWide ? moderateScale(25) : 15 };
  return (
    <View style={{ flex: 1, backgroundColor: DefaultTheme.slide.backgroundColor }}>
      <View style={[{ width: "90%", height: "100%", justifyContent: "center" }, margins]}>
        <Text category="s2" status="control">
          {I18n.t("playTimeOver")}
        </Text>
        <Text category="label" status="control">
          {I18n.t("playTimeOverDescription")}
        </Text>
      </View>
    </View>
  );
}

const BANNER_HEIGHT = moderateScale(35);
const SLIDE_MS = 1000;
const SHOWN_MS = 7000;

/** Banner that slides in once at the top of the slide when the allowed play time is nearly used up. */
export function PlayTimeWarning() {
  const { isShown, state, isPlaying } = usePlayTime();
  const isDue = isShown && isPlaying && state === TIME_LIMIT_WARNING;
  const [banner, setBanner] = useState<"waiting" | "shown" | "over">("waiting");
  const offset = useRef(new Animated.Value(-BANNER_HEIGHT)).current;
  useEffect(() => {
    if (isDue) setBanner((now) => (now === "waiting" ? "shown" : now));
  }, [isDue]);
  useEffect(() => {
    if (banner !== "shown") return;
    const move = (toValue: number) =>
      Animated.timing(offset, { toValue, duration: SLIDE_MS, useNativeDriver: true });
    const show = Animated.sequence([move(0), Animated.delay(SHOWN_MS - SLIDE_MS), move(-BANNER_HEIGHT)]);
    show.start(({ finished }) => finished && setBanner("over"));
    return () => show.stop();
  }, [banner, offset]);
  if (banner !== "shown") return null;
  return (
    <View
      pointerEvents="none"
      style={{ position: "absolute", top: 0, width: "100%", height: BANNER_HEIGHT, overflow: "hidden" }}
    >
      <Animated.View
        style={{
          flex: 1,
          alignItems: "center",
          justifyContent: "center",
          backgroundColor: "rgba(176, 0, 32,1)",
          transform: [{ translateY: offset }],
        }}
      >
        <Text category="p1" status="control" style={{ opacity: 0.7 }}>
          {I18n.t("allocatedTimeIsOver")}
        </Text>
      </Animated.View>
    </View>
  );
}
