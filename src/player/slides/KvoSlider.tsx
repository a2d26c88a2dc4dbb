import { type Ref, useEffect, useImperativeHandle } from "react";
import { View } from "react-native";
import type { LiveStatus } from "@/core/enums";
import type { PlayPosition } from "@/courses";
import { nowPlaying } from "@/platform/now-playing";
import { SoundStage } from "@/platform/video";
import {
  DefaultTheme,
  type LessonData,
  type PlayerCallbacks,
  PlayerStoreProvider,
  type PlayerTheme,
} from "../core";
import type { LessonInput } from "./initialState";
import { Slider } from "./Slider";
import { positionIn, useLessonStore } from "./useLessonStore";

/** What the host of a player may ask it. */
export interface LessonPlayerHandle {
  getCurrentPosition: () => PlayPosition;
  lessonData: LessonData;
}

export interface KvoSliderProps extends LessonInput {
  ref?: Ref<LessonPlayerHandle>;
  callbacks: PlayerCallbacks;
  dimensions: { width: number; height: number };
  /** Changes with each bookmark that is opened, so that one can be opened again. */
  currentBookMarkIdTs?: number;
  /** Changes when the lesson's downloaded files come or go. */
  lessonDownloadStatusVersion?: number;
  /** Of the school's own live stream. */
  liveServerData?: { liveStatus: LiveStatus };
  currentCourseDetails?: unknown;
  theme?: PlayerTheme;
}

const black = { flex: 1, backgroundColor: DefaultTheme.slide.backgroundColor } as const;

/** Plays one lesson. Its state lives as long as the lesson and the place where it was asked to start. */
export function KvoSlider(props: KvoSliderProps) {
  const { ref, lessonData, callbacks, dimensions, lessonBookmarkData, theme = DefaultTheme } = props;
  const lesson = useLessonStore(props);
  useImperativeHandle(ref, () => ({
    getCurrentPosition: () =>
      lesson.isReady
        ? positionIn(lesson.store)
        : { currentSlide: lessonData.initialSlideIdx, currentVideoTime: lessonData.initialSlideSeekPos },
    lessonData,
  }));
  const isPodcast = Boolean(props.playerConfigurations?.isPodcastPlayer);
  useEffect(() => {
    // No other episode follows in this player.
    if (isPodcast) return () => nowPlaying.hide();
  }, [isPodcast]);
  return (
    <SoundStage>
      {lesson.isReady ? (
        <PlayerStoreProvider store={lesson.store}>
          <Slider
            lessonData={lessonData}
            callbacks={callbacks}
            dimensions={dimensions}
            lessonBookmarkData={lessonBookmarkData}
            liveServerData={props.liveServerData}
            currentCourseDetails={props.currentCourseDetails}
            theme={theme}
          />
        </PlayerStoreProvider>
      ) : (
        // The old lesson's players end before those of the new one begin.
        <View style={black} />
      )}
    </SoundStage>
  );
}
