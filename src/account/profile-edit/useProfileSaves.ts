import { useRef } from "react";
import { type Sent, useAppStore } from "@/core/store";

export interface ProfileChanges {
  name?: string;
  mobile?: string;
  photo?: string;
  /** Tax id. An empty string removes the stored one. */
  pan?: string;
  dob?: string;
}

/**
 * Saves profile changes one request after another. Each request also sends the current name, number, photo and
 * newsletter choice, so two parallel requests could undo each other's changes.
 */
export function useProfileSaves() {
  const store = useAppStore();
  const last = useRef<Promise<unknown>>(Promise.resolve());
  return (changes: ProfileChanges): Sent => {
    const userId = store.selectSharedUserId();
    const send = async () => {
      const held = store.selectAuthenticationData();
      if (held.studentId !== userId) return undefined;
      return store.doEditProfile(
        changes.name ?? held.studentName,
        changes.mobile ?? held.userMobileNum,
        changes.photo ?? held.profilePhoto,
        Boolean(held.isNewsLetterSubscribed),
        userId,
        "",
        changes.pan === "" && held.userPan ? null : changes.pan,
        changes.dob,
      );
    };
    const saved = last.current.then(send);
    last.current = saved.catch(() => undefined);
    return saved;
  };
}
