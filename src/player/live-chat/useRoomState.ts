import { useEffect, useState } from "react";
import { chat } from "@/platform/chat";
import { type RoomPlace, type RoomState, readRoom, unread } from "./room";

const RETRY_MS = 10_000;

/** State of the live class in a room. The last known state is kept while the connection is lost. */
export function useRoomState(place: RoomPlace | undefined): RoomState {
  const [state, setState] = useState(unread);
  useEffect(() => {
    if (!place) return;
    let timer: ReturnType<typeof setTimeout>;
    let leave = () => {};
    const enter = () => {
      const retry = () => {
        timer = setTimeout(enter, RETRY_MS);
      };
      leave = chat.followRoom(place.day, place.name, (room) => setState(readRoom(room)), retry);
    };
    enter();
    return () => {
      clearTimeout(timer);
      leave();
      setState(unread);
    };
  }, [place]);
  return state;
}
