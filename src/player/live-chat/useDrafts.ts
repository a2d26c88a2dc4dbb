/*
 * Keeps a list of drafts for each user and room and posts the first one on request. A draft leaves
 * the list before it is posted and returns to the end if posting fails.
 */
import { useCallback, useRef, useState } from "react";
import { firebaseMessageType } from "@/core/enums";
import { describeError, KvoLogger } from "@/core/log";
import { useStore } from "@/core/store";
import { device } from "@/platform/device";
import { type Drafts, giveBack, type, without, withoutArrived } from "./drafts";
import type { ShownMessage } from "./messages";
import type { RoomPlace } from "./room";
import { useMessagePost } from "./useMessagePost";

/**
 * A shared constant, because a new array in each render would rerun effects that depend on the
 * drafts.
 */
const none: Drafts = [];

/**
 * The learner's unsent chat messages. They are kept while the chat is hidden, such as in landscape, and while another
 * lesson is open.
 */
export function useDrafts(place: RoomPlace) {
  const { sharedUserId } = useStore("selectSharedUserId");
  const room = `${sharedUserId}/${place.day}/${place.name}`;
  const [rooms, setRooms] = useState<Record<string, Drafts>>({});
  const sent = useRef(new Set<string>());
  const post = useMessagePost(place);
  const drafts = rooms[room] ?? none;
  const change = useCallback(
    (next: (drafts: Drafts) => Drafts) => {
      setRooms((all) => {
        const now = all[room] ?? none;
        const changed = next(now);
        // An unchanged list keeps the state object, so React has nothing to update and effects
        // that call `change` don't loop.
        return changed === now ? all : { ...all, [room]: changed };
      });
    },
    [room],
  );
  const send = () => {
    const [draft] = drafts;
    // The state changes only with the next render, but the ref changes at once and so stops a
    // quick second press.
    if (!draft || sent.current.has(draft.id)) return;
    change((now) => without(now, draft));
    if (!draft.text.trim()) return;
    sent.current.add(draft.id);
    post(draft.id, draft.text, firebaseMessageType.MESSAGE)
      .catch((error) => {
        KvoLogger.warn("lplayer: live chat", "send()", describeError(error));
        // `change` belongs to the room in which the message was sent, even if another lesson is
        // open by now.
        change((now) => giveBack(now, draft));
      })
      .finally(() => sent.current.delete(draft.id));
  };
  return {
    all: drafts,
    text: drafts[0]?.text ?? "",
    hasRefused: drafts.some(({ isRefused }) => isRefused),
    // The new id is used only if the field has no draft yet.
    write: (text: string) => change((now) => type(now, text, device.createUuid())),
    send,
    forgetArrived: useCallback(
      (messages: ShownMessage[]) => change((now) => withoutArrived(now, messages)),
      [change],
    ),
  };
}
