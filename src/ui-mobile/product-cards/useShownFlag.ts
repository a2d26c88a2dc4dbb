import { useState } from "react";

/**
 * A flag that a tap changes at once. The caller's value counts again as soon as it changes, and when the request for
 * it has ended: one that failed must not leave the tap's mark behind.
 */
export function useShownFlag(given: boolean, isBusy = false) {
  const [held, setHeld] = useState({ given, isBusy, shown: given });
  const isAnswered = held.given !== given || (held.isBusy && !isBusy);
  const shown = isAnswered ? given : held.shown;
  if (isAnswered || held.isBusy !== isBusy) setHeld({ given, isBusy, shown });
  const flip = () => setHeld((now) => ({ ...now, shown: !now.shown }));
  return [shown, flip] as const;
}
