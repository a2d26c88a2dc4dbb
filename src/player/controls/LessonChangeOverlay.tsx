import { useEffect, useRef, useState } from "react";
import { Animated, View } from "react-native";
import { iconConstants, pictureSource } from "@/assets";
import { useTranslation } from "@/i18n";
import { CheckBox } from "@/ui-mobile/fields";
import { Icon, IconButton } from "@/ui-mobile/icons";
import { Layout } from "@/ui-mobile/layout";
import { topNavBar } from "@/ui-mobile/sizes";
import { Button, Text } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";
import { lessonChangeOverlayTimerAction as atEnd, markLesson, usePlayerState, usePlayerStore } from "../core";
import { setupChange } from "./lessonChange";
import type { ControlsProps } from "./props";
import { revise } from "./revise";
import { useNextLessonCountdown } from "./useNextLessonCountdown";

export interface LessonChangeProps extends ControlsProps {
  lessonChangeType: number;
  isAutoChangeLesson: boolean;
  /** Opens the next or the previous lesson. */
  onTimerExpiry: () => void;
  onDismissed: () => void;
}

const corner = { position: "absolute", top: 0, left: 0, height: topNavBar.HEIGHT } as const;

/** Covers the player when the learner completes a lesson, or swipes beyond its first or last slide. */
export function LessonChangeOverlay(props: LessonChangeProps) {
  const { params, callbacks, onTimerExpiry, onDismissed } = props;
  const store = usePlayerStore();
  const { t } = useTranslation("player");
  const { sx } = useTheme();
  const { slides, isLessonCompleted } = usePlayerState(({ slideInfo, sliderState }) => ({
    slides: slideInfo,
    isLessonCompleted: sliderState.is_lesson_completed,
  }));
  const [setup] = useState(() => setupChange({ ...props, lessonPosition: params.lessonPosition, slides }));
  const opacity = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: 500, useNativeDriver: true }).start();
  }, [opacity]);
  const { pendingSeconds, stop } = useNextLessonCountdown(setup.seconds, () => {
    if (setup.actionOnTimerExpiry === atEnd.NAVIGATE_ON_TIMER_EXPIRY) onTimerExpiry();
    // Closes the overlay. If there is no other lesson to open, the learner stays in the current lesson.
    onDismissed();
  });
  const leave = (act?: () => void) => () => {
    stop();
    act?.();
    onDismissed();
  };
  const toggle = () => void markLesson(store, callbacks, params, !isLessonCompleted);
  return (
    <Animated.View style={{ position: "absolute", width: "100%", height: "100%", opacity }}>
      <Layout level="1" style={{ flex: 1, alignItems: "center", justifyContent: "center" }}>
        {setup.isCompletion ? (
          <>
            <Text category="label" numberOfLines={1} style={sx({ marginBottom: 2 })}>
              {setup.lessonChangeText}
            </Text>
            <CheckBox checked={isLessonCompleted} onChange={toggle}>
              Marked as completed
            </CheckBox>
          </>
        ) : (
          <>
            <Animated.Image
              source={pictureSource("logo")}
              resizeMode="contain"
              style={{ width: 56, height: 56 }}
            />
            <Text category="label" numberOfLines={1} style={sx({ marginTop: 2 })}>
              {setup.lessonChangeText}
            </Text>
          </>
        )}
        {setup.isCompletion && (
          <View style={corner}>
            <IconButton
              name={iconConstants.close}
              appearance="ghost"
              status="basic"
              accessibilityLabel="Close"
              onPress={leave()}
            />
          </View>
        )}
        <View
          style={[
            sx({ padding: 2 }),
            {
              position: "absolute",
              bottom: 0,
              flexDirection: "row",
              justifyContent: "space-between",
              width: "100%",
            },
          ]}
        >
          {setup.isCompletion ? (
            <Button
              appearance="ghost"
              status="basic"
              size="small"
              accessoryLeft={(offered) => <Icon name={iconConstants.repeat} {...offered} />}
              onPress={leave(() => revise(store, props))}
            >
              Revise
            </Button>
          ) : (
            <View />
          )}
          {setup.hasNext && (
            <Button
              size="small"
              accessoryLeft={(offered) => <Icon name={iconConstants.playCircle} {...offered} />}
              onPress={leave(onTimerExpiry)}
            >
              {t("nextLessonPlaysIn", { seconds: pendingSeconds })}
            </Button>
          )}
        </View>
      </Layout>
    </Animated.View>
  );
}
