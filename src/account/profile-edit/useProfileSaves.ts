import { useRef } from "react";
import { type Sent, useAppStore } from "@/core/store";

export interface ProfileChanges {
  name?: string;
  mobile?: string;
  photo?: string;
  /** Empty for one that the learner takes back. */
  pan?: string;
  dob?: string;
}

/**
 * Saves what the learner has changed, one thing after another. Nothing else is sent: it may have been written anew on the
 * web.
 */
export function useProfileSaves() {
  const store = useAppStore();
  const last = useRef<Promise<unknown>>(Promise.resolve());
  return (changes: ProfileChanges): Sent => {
    const userId = store.selectSharedUserId();
    const { name, mobile, photo, pan, dob } = changes;
    const isEmpty = [name, mobile, photo, pan, dob].every((value) => value === undefined);
    const send = async () => {
      if (isEmpty || store.selectAuthenticationData().studentId !== userId) return undefined;
      return store.doEditProfile(name, mobile, photo, undefined, userId, "", pan === "" ? null : pan, dob);
    };
    const saved = last.current.then(send);
    last.current = saved.catch(() => undefined);
    return saved;
  };
}
