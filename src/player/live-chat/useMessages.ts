import { useEffect, useState } from "react";
import { getCustomerConfig } from "@/core/config";
import { firebaseMessageType } from "@/core/enums";
import { describeError, KvoLogger } from "@/core/log";
import { chat } from "@/platform/chat";
import { device } from "@/platform/device";
import { readMessages, type ShownMessage } from "./messages";
import type { RoomPlace } from "./room";
import { useMessagePost } from "./useMessagePost";

const hidesPresence = () => Boolean(getCustomerConfig().hide_chat_user_presence);

/**
 * If the school has set `hide_chat_user_presence`, sends a message to the room when the learner joins or leaves. These
 * messages are stored for the school, but the app doesn't show them in the chat.
 */
function usePresence(place: RoomPlace) {
  const post = useMessagePost(place);
  useEffect(() => {
    if (!hidesPresence()) return;
    const note = (text: string, type: number) =>
      void post(device.createUuid(), text, type).catch((error) =>
        KvoLogger.warn("lplayer: live chat", "presence", describeError(error)),
      );
    note("user joined", firebaseMessageType.JOIN);
    return () => note("user left", firebaseMessageType.LEFT);
  }, [post]);
}

/** Messages of a chat room, newest first. The learner must have signed in to the chat. */
export function useMessages(place: RoomPlace, onLost: () => void): ShownMessage[] {
  const [messages, setMessages] = useState<ShownMessage[]>([]);
  useEffect(
    () =>
      chat.followMessages(
        place.day,
        place.name,
        (list) => setMessages(readMessages(list, hidesPresence())),
        onLost,
      ),
    [place, onLost],
  );
  usePresence(place);
  return messages;
}
