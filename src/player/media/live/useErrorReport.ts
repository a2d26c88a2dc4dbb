/*
 * Turns an error text into an `ErrorDesc`, logs it, stores it for the slide and records an event,
 * in this order.
 */
import { useRef } from "react";
import { KvoLogger } from "@/core/log";
import {
  addEvent,
  type ErrorType,
  errorType,
  eventType,
  playerError,
  type SlideProps,
  usePlayerStore,
} from "../../core";
import { logLinesOf } from "../logLines";

export type ReportError = (text: string, code?: number, kind?: ErrorType) => void;

/** Stores an error of the live class as the error of its slide. */
export function useErrorReport({ data }: Pick<SlideProps, "data">): ReportError {
  const { dispatch } = usePlayerStore();
  // The ref keeps the function of the first render, so callers get the same function each time,
  // with the `data` of that render. A caller that passes only a text reports code -1.
  const report = useRef<ReportError>((text, code = -1, kind = errorType.LIVE_PLAYER_EXCEPTION) => {
    const error = {
      errType: kind,
      errCode: code,
      subErrCode: -1,
      errString: text,
      funcName: "live-player",
      exceptionTrace: text,
    };
    const lines = logLinesOf("LIVE_PLAYER_EXCEPTION", error);
    KvoLogger.info("lplayer: LivePlayer", "onError()", lines);
    dispatch(playerError(data.mySlideId, error, data.uri));
    addEvent(eventType.SLIDE_ERROR, `L${data.mySlideId}`);
  });
  return report.current;
}
