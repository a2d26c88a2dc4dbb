import { useState } from "react";

interface Call {
  state: "none" | "loading" | "success" | "error";
  /** What a failed one had to say. */
  message: string;
}

/** Follows what a button has started. Starting never throws: the outcome is there to be shown. */
export function useCall<Args extends unknown[]>(operation: (...args: Args) => Promise<void>) {
  const [call, setCall] = useState<Call>({ state: "none", message: "" });
  const start = async (...args: Args): Promise<Call> => {
    setCall({ state: "loading", message: "" });
    const ended = await operation(...args).then(
      (): Call => ({ state: "success", message: "" }),
      (error): Call => ({ state: "error", message: error instanceof Error ? error.message : "" }),
    );
    setCall(ended);
    return ended;
  };
  return { ...call, isLoading: call.state === "loading", start };
}
