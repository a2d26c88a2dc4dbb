/*
 * Returns a callback that looks up the learner's shared id, name and photo at the moment of
 * sending, not when the hook runs.
 */
import { useCallback } from "react";
import { useAppStore } from "@/core/store";
import { timeAtSchool } from "@/core/utils";
import { chat } from "@/platform/chat";
import type { RoomPlace } from "./room";

/** Sends messages to a chat room in the learner's name. */
export function useMessagePost({ day, name }: RoomPlace) {
  const app = useAppStore();
  // `usePresence` has this callback as an effect dependency, so a new identity makes it post a
  // leave and a join message again.
  return useCallback(
    (id: string, text: string, type: number) =>
      chat.send(day, name, id, {
        userId: app.selectSharedUserId(),
        userName: app.selectSharedUserName() ?? "",
        profilePhoto: app.selectSharedUserProfilePhoto() ?? "",
        timestamp: timeAtSchool(),
        message: text.trim(),
        type,
      }),
    [app, day, name],
  );
}
