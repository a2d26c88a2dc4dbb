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

/** Methods and data that a player offers to the screen that contains it. */
export interface LessonPlayerHandle {
  getCurrentPosition: () => PlayPosition;
  lessonData: LessonData;
}

export interface KvoSliderProps extends LessonInput {
  ref?: Ref<LessonPlayerHandle>;
  callbacks: PlayerCallbacks;
  dimensions: { width: number; height: number };
  /** Changes whenever a bookmark is opened, so that the same bookmark can be opened again. */
  currentBookMarkIdTs?: number;
  /** Changes when files of the lesson are downloaded or deleted. */
  lessonDownloadStatusVersion?: number;
  /** State of the school's own live stream. */
  liveServerData?: { liveStatus: LiveStatus };
  currentCourseDetails?: unknown;
  theme?: PlayerTheme;
}

const black = { flex: 1, backgroundColor: DefaultTheme.slide.backgroundColor } as const;

/** Plays one lesson. The player's state is reset when another lesson or another start position is requested. */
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
    // The media notification stays from one episode to the next, until the player closes.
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
        // Unmounts the players of the old lesson before those of the new one start.
        <View style={black} />
      )}
    </SoundStage>
  );
}
