import { useRef, useState } from "react";
import { useNewSignIn } from "./newSignIn";

/** Why something was not done, in words for the learner. */
export interface Refusal {
  message: string;
}

interface Call extends Refusal {
  state: "none" | "loading" | "success" | "error";
}

const atRest: Call = { state: "none", message: "" };
const running: Call = { state: "loading", message: "" };

/** A refusal is given back or thrown. */
function endedBy(outcome: unknown, hasThrown = false): Call {
  const { message } = (outcome ?? {}) as Partial<Refusal>;
  if (typeof message === "string") return { state: "error", message };
  return { state: hasThrown ? "error" : "success", message: "" };
}

/** What fails before it has anything to wait for fails like the rest: the button would stay busy for good. */
export const begin = async <Outcome>(operation: () => Promise<Outcome> | undefined) => operation();

/**
 * Follows what a button has started. Starting never throws: the outcome is there to be shown. While an operation runs,
 * a further press starts nothing and is told so ("loading").
 */
export function useCall<Args extends unknown[]>(
  // biome-ignore lint/suspicious/noConfusingVoidType: most operations end in nothing
  operation: (...args: Args) => Promise<void | Refusal | null | undefined>,
) {
  const [call, setCall] = useState(atRest);
  const isRunning = useRef(false);
  const start = async (...args: Args): Promise<Call> => {
    if (isRunning.current) return running;
    isRunning.current = true;
    setCall(running);
    const ended = await begin(() => operation(...args)).then(endedBy, (reason) => endedBy(reason, true));
    isRunning.current = false;
    setCall(ended);
    return ended;
  };
  /** Leaves the last outcome behind; what still runs goes on. */
  const forget = () => setCall((now) => (now.state === "loading" ? now : atRest));
  useNewSignIn(forget);
  return { ...call, isLoading: call.state === "loading", start, forget };
}
