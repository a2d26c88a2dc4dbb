import { useEffect } from "react";
import { exitFullScreen, notifications } from "@/core/constants";
import { useAppStore } from "@/core/store";
import { orientation } from "@/platform/orientation";
import {
  errorType,
  playerClearError,
  type SlideProps,
  sliderClearError,
  usePlayerStore,
  useSlideState,
} from "../core";
import { forgetErrors, noteError, skipHighestPictures } from "./errorHistory";
import { getDisplayString } from "./messages";
import { PlayerError } from "./PlayerError";

const undecodable: unknown[] = [errorType.SECURE_MEDIA_DECODE_FAILED, errorType.EXCEED_CAPABILITIES];

/** Shown instead of a slide that has failed. It reports the error to the parent screen, and offers a retry and help. */
export function ErrorPanel({ data, params, callbacks }: SlideProps) {
  const { dispatch } = usePlayerStore();
  const app = useAppStore();
  const { isOwn, error } = useSlideState(data.mySlideId, (slide, slider) => ({
    isOwn: slide.isError,
    error: slide.isError ? slide.errorDesc : slider.errorDesc,
  }));
  const display = getDisplayString(error);
  const onRetry = () => {
    dispatch(playerClearError(data.mySlideId));
    dispatch(sliderClearError());
  };
  const onReportIssue = () => {
    exitFullScreen();
    void orientation.lock("portrait");
    callbacks.diagnose?.(data);
    forgetErrors();
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once for each error
  useEffect(() => {
    noteError();
    callbacks.notifyOnPlayerError?.({
      errorObjectString: JSON.stringify(display),
      courseId: params.courseId || 0,
      lessonId: params.lessonId || 0,
      mockTestId: params.mocktestId || 0,
      questionId: params.questionId || 0,
      slideType: data.type,
      slideId: data.mySlideId,
      isTrial: Boolean(params.isTrialUser || params.isTrialLesson),
      enrollmentState: params.enrollmentState,
    });
    // Unless the slide is downloaded, the cached list of completed lessons is cleared and fetched again.
    if (!data.uri.includes("file://")) app.dispatch({ type: notifications.CLEAR_COURSE_STATS_DATA });
    if (isOwn && undecodable.includes(error.errType) && skipHighestPictures()) onRetry();
  }, []);

  const { errorStr, suggestedFix } = display;
  return (
    <PlayerError
      courseId={params.courseId}
      message={`${errorStr} ${suggestedFix}`}
      onRetry={onRetry}
      onReportIssue={onReportIssue}
    />
  );
}
