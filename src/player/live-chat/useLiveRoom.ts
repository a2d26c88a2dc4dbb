import { useMemo, useState } from "react";
import type { PlayerCallbacks } from "../core";
import { placeOf } from "./room";
import { useChatAccess } from "./useChatAccess";
import { useDrafts } from "./useDrafts";
import { useRoomState } from "./useRoomState";

/**
 * Connects one of the school's own live streams to its chat room. `isOpen` is true from when the learner joins the
 * stream until the learner closes it. Pass `callbacks` and `liveServerData` to the player.
 */
export function useLiveRoom({ lessonId, end }: { lessonId: number; end: unknown }) {
  const [openLesson, setOpenLesson] = useState<number>();
  const isOpen = openLesson === lessonId;
  const place = useMemo(() => placeOf(lessonId, end), [lessonId, end]);
  const state = useRoomState(isOpen ? place : undefined);
  const callbacks = useMemo(
    (): PlayerCallbacks => ({
      toogleLivePlayerMode: (isLive) => setOpenLesson(isLive ? lessonId : undefined),
    }),
    [lessonId],
  );
  return {
    isOpen,
    place,
    state,
    access: useChatAccess(lessonId, state.status),
    drafts: useDrafts(place),
    callbacks,
    liveServerData: useMemo(() => ({ liveStatus: state.status }), [state.status]),
  };
}

export type LiveRoom = ReturnType<typeof useLiveRoom>;
