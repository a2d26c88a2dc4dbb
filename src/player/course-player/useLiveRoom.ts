/*
 * Follows the chat room of a live lesson and passes its status on to the player. The player starts
 * this with `toogleLivePlayerMode`, which records the opened lesson. The effect then signs in to
 * the chat and follows the room, whose updates reach the player as `liveServerData`. The player
 * can also set the status itself with `updateLiveStatus`. Closing the stream, or a change of
 * lesson, end time or token, ends the subscription and resets the status.
 */
import { useEffect, useMemo, useState } from "react";
import { getCustomerConfig } from "@/core/config";
import { executeHttpRequest } from "@/core/http";
import { KvoLogger } from "@/core/log";
import { useStore } from "@/core/store";
import { formatDate, type TimeValue } from "@/core/utils";
import { API_URLS } from "@/courses";
import { chat } from "@/platform/chat";
import { type LiveStatus, liveStatus } from "@/ui-mobile/enums";
import type { PlayerCallbacks } from "../core";

const TIMEOUT_MS = 20_000;
const RETRY_MS = 10_000;

/** Rooms open only to learners who have signed in there. */
async function signIn(lessonId: number, token: string | null): Promise<void> {
  const query = { lesson_id: lessonId };
  const url = API_URLS.CHAT_TOKEN_URL;
  const { response } = await executeHttpRequest(url, "get", query, null, "json", token, null, TIMEOUT_MS);
  await chat.signIn(String(response?.live_chat_token ?? ""));
}

/**
 * Without an end time, the current day is used. For school 7 and lesson 11, the name is `7_11`.
 */
export const roomOf = (lessonId: number, end: unknown) => ({
  day: formatDate((end || Date.now()) as TimeValue, "YYYYMMDD"),
  name: `${getCustomerConfig().SCHOOL_ID}_${lessonId}`,
});

/** How an own live stream stands, which its room tells, from when the learner has opened it until it is closed. */
export function useLiveRoom() {
  const store = useStore("selectCurrentLessonId", "selectCurrentLessonDetails", "selectSharedAuthToken");
  const { currentLessonId: lessonId, sharedAuthToken: token } = store;
  const end = store.currentLessonDetails?.liveLessonDetails?.endTime;
  const [openLesson, setOpenLesson] = useState<number>();
  const [status, setStatus] = useState<LiveStatus>(liveStatus.IDLE);
  // The lesson's id is kept instead of a flag, so moving on to another lesson closes the stream
  // even if the player doesn't report it.
  const isOpen = openLesson === lessonId;

  useEffect(() => {
    if (!isOpen) return;
    let isOver = false;
    let timer: ReturnType<typeof setTimeout>;
    // Does nothing until the room is followed, so the cleanup can call it at any stage.
    let leave = () => {};
    const { day, name } = roomOf(lessonId, end);
    const enter = async () => {
      try {
        await signIn(lessonId, token);
        // The stream may have been closed during the sign-in. Without this check, the room would
        // be followed after the cleanup had run, and nothing would leave it again.
        if (isOver) return;
        leave = chat.followRoom(day, name, (room) =>
          setStatus((room?.liveClassStatus as LiveStatus | undefined) ?? liveStatus.NOT_STARTED),
        );
      } catch (error) {
        KvoLogger.warn("lplayer: livePlayer body", "useLiveRoom()", error);
        // The next attempt begins with a new sign-in.
        if (!isOver) timer = setTimeout(enter, RETRY_MS);
      }
    };
    void enter();
    return () => {
      isOver = true;
      clearTimeout(timer);
      leave();
      void chat.signOut().catch(() => undefined);
      setStatus(liveStatus.IDLE);
    };
  }, [isOpen, lessonId, end, token]);

  const callbacks = useMemo(
    (): PlayerCallbacks => ({
      toogleLivePlayerMode: (isLive) => setOpenLesson(isLive ? lessonId : undefined),
      updateLiveStatus: (now) => setStatus(now.liveStatus),
    }),
    [lessonId],
  );
  return { callbacks, liveServerData: useMemo(() => ({ liveStatus: status }), [status]) };
}
