/*
 * Holds the details of one live class and the progress of two requests, one for the details and
 * one for the registration. The first fetch starts after a delay and is ignored once the slide is
 * left. `renew` repeats it without touching the status, and `register` writes the new link into
 * the details already held. Only the first fetch reports its failure as an error of the slide.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { apiErrorCodes, type FetchStatus, fetchStatus } from "@/core/constants";
import { type ApiError, executeCall } from "@/core/http";
import { isRecord } from "@/core/utils";
import { API_URLS } from "@/courses";
import { errorType, type SlideProps } from "../../core";
import { isReady, type LiveClass, readLiveClass } from "./details";
import type { ReportError } from "./useErrorReport";

/** The details of the class are requested only if the learner stays on the slide for this time. */
const DELAY_MS = 2000;
const TIMEOUT_MS = 20_000;

const ask = (method: "get" | "post", url: string, { params: { lessonId, lr_token } }: SlideProps) => {
  const about = { lesson_id: lessonId };
  return executeCall({
    url,
    method,
    ...(method === "get" ? { params: about } : { body: about }),
    authToken: lr_token,
    timeout: TIMEOUT_MS,
    skipDuplicateCheck: true,
  });
};

/** Details of the live class, and functions that refresh them and register the learner. */
export function useLiveClass(props: SlideProps, reportError: ReportError) {
  const [liveClass, setLiveClass] = useState<LiveClass>();
  const [fetched, setFetched] = useState<FetchStatus>(fetchStatus.IDLE);
  const [registered, setRegistered] = useState<FetchStatus>(fetchStatus.IDLE);
  // A ref takes effect before the next render, so a quick second tap is blocked. It is reset only
  // on failure, so a successful registration isn't repeated.
  const isSent = useRef(false);

  // As an effect event, this reads the latest props although the effect below runs only on
  // mounting. `isOver` is asked after the request, because clearing the timer doesn't stop a
  // request that has already been sent.
  const fetchDetails = useEffectEvent(async (isOver: () => boolean) => {
    setFetched(fetchStatus.IN_PROGRESS);
    try {
      const { response } = await ask("get", props.data.uri, props);
      if (isOver()) return;
      setLiveClass(readLiveClass(response));
      setFetched(fetchStatus.SUCCESS);
    } catch (reason) {
      if (isOver()) return;
      // A thrown value without an API code counts as an unknown error. Of all codes, only the
      // timeout is reported as a connection problem.
      const code = (reason as Partial<ApiError>)?.error?.errorCode ?? apiErrorCodes.UNKNOWN_ERROR;
      const isLost = code === apiErrorCodes.API_TIMEOUT;
      const kind = isLost ? errorType.INTERNET_EXCEPTION : errorType.LIVE_PLAYER_EXCEPTION;
      setFetched(fetchStatus.FAILED);
      reportError("Exception when querying live lesson data", code, kind);
    }
  });
  useEffect(() => {
    let hasLeft = false;
    const timer = setTimeout(() => void fetchDetails(() => hasLeft), DELAY_MS);
    return () => {
      hasLeft = true;
      clearTimeout(timer);
    };
  }, []);

  /** Fetches the details of the class again. If the request fails, the previous details are kept. */
  const renew = async () => {
    const answer = await ask("get", props.data.uri, props).catch(() => undefined);
    const news = readLiveClass(answer?.response);
    // Details that aren't ready never replace the present ones.
    if (isReady(news)) setLiveClass(news);
  };

  const register = async () => {
    if (isSent.current) return;
    isSent.current = true;
    setRegistered(fetchStatus.IN_PROGRESS);
    try {
      const { response } = await ask("post", API_URLS.REGISTER_ZOOM, props);
      const joinUrl = isRecord(response) && response.join_url;
      // An answer without a link is treated like a failed request, so the learner can try again.
      if (typeof joinUrl !== "string" || !joinUrl) throw new Error("no link");
      // Works on the newest details, since `renew` may have replaced them while the request was
      // running.
      setLiveClass((now) => now && { ...now, meeting: { ...now.meeting, joinUrl, isRegistered: true } });
      setRegistered(fetchStatus.SUCCESS);
    } catch {
      isSent.current = false;
      setRegistered(fetchStatus.FAILED);
    }
  };
  return { liveClass, fetched, renew, registered, register };
}
