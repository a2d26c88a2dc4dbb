import { useEffect, useRef } from "react";
import { useTranslation } from "@/i18n";
import { type Refusal, useCall } from "./useCall";

/** The promise of a form that is sent: nothing once the server has the text, else the reason for its refusal. */
// biome-ignore lint/suspicious/noConfusingVoidType: most operations end in nothing
export type Outcome = Promise<void | Refusal | null | undefined>;

/**
 * For forms: what somebody typed stays until the server has it. `finish` clears or closes the form, or says thanks, and
 * runs after a success alone; a refusal is there to be shown. A second press sends nothing.
 */
export function useSending<Args extends unknown[]>(send: (...args: Args) => Outcome, finish: () => void) {
  const { t } = useTranslation("common");
  const { state, message, isLoading, start, forget } = useCall(send);
  const isShown = useRef(true);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  const submit = async (...args: Args): Promise<void> => {
    const ended = await start(...args);
    if (ended.state === "success" && isShown.current) finish();
  };
  return {
    isSending: isLoading,
    refusal: state === "error" ? message || t("errorHead.unexpectedError") : "",
    submit,
    /** The learner has read the refusal, or writes something else. */
    forgetRefusal: forget,
  };
}
