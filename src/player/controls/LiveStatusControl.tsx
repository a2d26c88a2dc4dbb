import { useState } from "react";
import { exitFullScreen } from "@/core/constants";
import { KvoLogger, withoutQuery } from "@/core/log";
import { orientation } from "@/platform/orientation";
import { playerStateChanged, type SlideProps, usePlayerStore } from "../core";
import { LivePlayer } from "../panels";

/** Overlay on one of the school's own live streams. It is shown until the learner opens the stream. */
export function LiveStatusControl({ data, params, callbacks }: SlideProps) {
  const { dispatch } = usePlayerStore();
  const [isCountDownTimeOver, setCountDownOver] = useState(false);
  const { liveLessonData: live } = params;
  const isReady = Boolean(live?.startTime && live.endTime);
  const open = () => {
    void orientation.lock("portrait");
    exitFullScreen();
    callbacks.setLiveLessonAttendance?.(params.lessonId);
    callbacks.toogleLivePlayerMode?.(true);
    dispatch(playerStateChanged(data.mySlideId, "playing"));
  };
  KvoLogger.info(
    "lplayer: livePlayer body",
    "render()",
    `Rendering - livePlayer body component for slide ${data.mySlideId} Uri is ${withoutQuery(data.uri)}`,
  );
  return (
    <LivePlayer
      isLessonIsReady={isReady}
      isLiveCancelled={isReady && Boolean(live?.isCancelld)}
      cancelReason={isReady ? live?.cancelReason : ""}
      liveStartTime={isReady ? live?.startTime : ""}
      liveEndTime={isReady ? live?.endTime : ""}
      isCountDownTimeOver={isCountDownTimeOver}
      onLiveScheduleTimeOver={() => setCountDownOver(true)}
      openLiveLesson={open}
    />
  );
}
