import { useEffect, useRef, useState } from "react";
import { Animated, View } from "react-native";
import { useStore } from "@/core/store";
import { secondsToHHMMSS } from "@/core/utils";
import { I18n } from "@/i18n";
import { device } from "@/platform/device";
import { PlayTimeRestrictionStates } from "@/ui-mobile/enums";
import { PlayTimeLeft as PlayTimeLeftView } from "@/ui-mobile/player";
import { moderateScale } from "@/ui-mobile/sizes";
import { Text } from "@/ui-mobile/text";
import { DefaultTheme, useCurrentSlide } from "../core";

const { TIME_LIMIT_REACHED, TIME_LIMIT_WARNING } = PlayTimeRestrictionStates;

/** The play time that the learner has left in this course, where the slide in front uses it up. */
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
    seconds: left ?? allowance?.remainingAllocatedTime ?? 0,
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

/** Takes a slide's place once the play time is over. It is as dark as a film, because the player's bars lie over it. */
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

const HIDDEN_AT = -35;
const SLIDE_MS = 1000;
const SHOWN_MS = 7000;

/** Slides in once while the slide plays, when the play time comes near its end. */
export function PlayTimeWarning() {
  const { isShown, state, isPlaying } = usePlayTime();
  const isDue = isShown && isPlaying && state === TIME_LIMIT_WARNING;
  const [isBanner, setBanner] = useState(false);
  const offset = useRef(new Animated.Value(HIDDEN_AT)).current;
  useEffect(() => {
    if (isDue) setBanner(true);
  }, [isDue]);
  useEffect(() => {
    if (!isBanner) return;
    const move = (toValue: number) =>
      Animated.timing(offset, { toValue, duration: SLIDE_MS, useNativeDriver: true });
    const show = Animated.sequence([move(0), Animated.delay(SHOWN_MS - SLIDE_MS), move(HIDDEN_AT)]);
    show.start();
    return () => show.stop();
  }, [isBanner, offset]);
  if (!isBanner) return null;
  return (
    <Animated.View
      pointerEvents="none"
      style={{
        position: "absolute",
        top: 0,
        width: "100%",
        height: moderateScale(35),
        zIndex: 9998,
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
  );
}
