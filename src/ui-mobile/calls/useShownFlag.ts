import { useRef, useState } from "react";
import { useSecondTap } from "./useSingleTap";

/**
 * Sends a change to the server. Returns true if the server has accepted the change, and false if it was rejected or
 * couldn't be sent, for example because the learner is signed out.
 */
export type SendChange = () => Promise<boolean> | boolean;

async function isTaken(send: SendChange): Promise<boolean> {
  try {
    return await send();
  } catch {
    return false;
  }
}

/**
 * Holds a flag with an optimistic update, such as a like. `flip` changes the flag at once and calls `send`.
 * If the server rejects the change, the flag changes back. A double tap counts as one tap, and taps are
 * ignored while the request is pending. A new value of `given` always replaces the optimistic value. With
 * `isPatient`, the flag changes only when `given` does.
 */
export function useShownFlag(given: boolean, isPatient = false) {
  const [held, setHeld] = useState({ given, shown: given });
  // Two taps can come before the next render, so this must be a ref.
  const isSending = useRef(false);
  if (held.given !== given) setHeld({ given, shown: given });

  const isSecondTap = useSecondTap();
  const flip = async (send: SendChange): Promise<void> => {
    if (isSecondTap() || isSending.current) return;
    isSending.current = true;
    if (!isPatient) setHeld((now) => ({ ...now, shown: !now.shown }));
    if (!(await isTaken(send))) setHeld((now) => ({ ...now, shown: now.given }));
    isSending.current = false;
  };
  return [held.given === given ? held.shown : given, flip] as const;
}
