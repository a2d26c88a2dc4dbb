/*
 * Gives the video player one fixed set of handlers for readiness and errors, which share a ready
 * flag and a timer. Errors from the web view and from the video provider both end in `fail`, which
 * logs them, updates the store and records an event. The timer counts as a provider error unless
 * readiness is reported first.
 */
import { useEffect, useRef, useState } from "react";
import { KvoLogger, withoutQuery } from "@/core/log";
import {
  addEvent,
  type ErrorDesc,
  errorType,
  eventType,
  getNetworkState,
  networkState,
  playerError,
  type SlideData,
  updateBandwidthData,
  usePlayerStore,
} from "../../core";
import { logLinesOf } from "../logLines";

/** If the YouTube or Vimeo player isn't ready after this time, an error is reported. */
const PATIENCE_MS = 30_000;

/** Reports errors while a YouTube or Vimeo video is loading. Later errors are shown by the web player. */
export function useFaults({ mySlideId, uri }: SlideData) {
  const { dispatch } = usePlayerStore();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The state initializer runs once, so the handlers keep their identity and the effect below
  // doesn't restart the timer on each render.
  const [faults] = useState(() => {
    let isReady = false;
    const fail = (error: ErrorDesc) => {
      // The caller's fields come last and replace the defaults, so an offline error keeps the code
      // -1 but gets its own type.
      const whole = { errType: errorType.YV_PLAYER_EXCEPTION, errCode: -1, subErrCode: -1, ...error };
      KvoLogger.info("lplayer: YoutubePlayer", "onError()", logLinesOf("YV_PLAYER_EXCEPTION", whole));
      dispatch(playerError(mySlideId, whole, uri));
      updateBandwidthData(0);
      addEvent(eventType.SLIDE_ERROR, `Y${mySlideId}`);
    };
    return {
      fail,
      onReady: () => {
        isReady = true;
        clearTimeout(timer.current);
      },
      // Unlike provider errors, these are reported even after the player was ready, for example
      // when the page ends during playback.
      onPageError: (description = "NA", code = 0) => {
        const said = withoutQuery(description);
        fail({ errCode: code, errString: said, exceptionTrace: said, funcName: "onError" });
      },
      onProviderError: (said: unknown) => {
        KvoLogger.info("lplayer: YoutubePlayer", "onPlayerError()", `YV player returned error ${said}`);
        if (isReady) return;
        const isOffline = getNetworkState() === networkState.NETWORK_OFFLINE;
        const errType = isOffline ? errorType.INTERNET_EXCEPTION : errorType.YV_PLAYER_EXCEPTION;
        fail({ errType, errString: String(said), exceptionTrace: "", funcName: "onPlayerError" });
      },
    };
  });
  useEffect(() => {
    timer.current = setTimeout(() => faults.onProviderError("No answer"), PATIENCE_MS);
    return () => clearTimeout(timer.current);
  }, [faults]);
  return faults;
}
