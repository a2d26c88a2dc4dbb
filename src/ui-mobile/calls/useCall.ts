import { useRef, useState } from "react";
import { useNewSignIn } from "./newSignIn";

/** Why an action failed, as a message for the learner. */
export interface Refusal {
  message: string;
}

interface Call extends Refusal {
  state: "none" | "loading" | "success" | "error";
}

const atRest: Call = { state: "none", message: "" };
const running: Call = { state: "loading", message: "" };

/** An operation reports an error by returning or by throwing a `Refusal`. */
function endedBy(outcome: unknown, hasThrown = false): Call {
  const { message } = (outcome ?? {}) as Partial<Refusal>;
  if (typeof message === "string") return { state: "error", message };
  return { state: hasThrown ? "error" : "success", message: "" };
}

/**
 * Turns a synchronous exception into a rejected promise. Without this, the exception would leave the button in its
 * loading state forever.
 */
export const begin = async <Outcome>(operation: () => Promise<Outcome> | undefined) => operation();

/**
 * Tracks the state of an operation that a button starts. `start` never rejects: it resolves to the result, which is
 * also returned as state for the view. Pressing again while the operation runs starts nothing and resolves to
 * "loading".
 */
export function useCall<Args extends unknown[]>(
  // biome-ignore lint/suspicious/noConfusingVoidType: most operations return nothing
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
  /** Clears the result of the last operation. If an operation is still running, nothing changes. */
  const forget = () => setCall((now) => (now.state === "loading" ? now : atRest));
  useNewSignIn(forget);
  return { ...call, isLoading: call.state === "loading", start, forget };
}
