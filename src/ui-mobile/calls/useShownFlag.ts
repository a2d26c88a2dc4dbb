import { useRef, useState } from "react";
import { useSecondTap } from "./useSingleTap";

/** Sends a change and answers whether the server took it. Signed out or dropped, it did not. */
export type SendChange = () => Promise<boolean> | boolean;

async function isTaken(send: SendChange): Promise<boolean> {
  try {
    return await send();
  } catch {
    return false;
  }
}

/**
 * A flag that a tap turns over at once and the server decides: a heart, a bookmark, a favourite. `flip` takes what
 * sends the change; if the server does not take it, the flag turns back. Until then further taps count for nothing, nor
 * does the second of a double one. The caller's value counts again as soon as it changes.
 *
 * With `isPatient` a tap shows nothing by itself; only the caller's value does.
 */
export function useShownFlag(given: boolean, isPatient = false) {
  const [held, setHeld] = useState({ given, shown: given });
  // Two taps can come before the next drawing.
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
