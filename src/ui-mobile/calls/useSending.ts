import { useEffect, useRef } from "react";
import { useTranslation } from "@/i18n";
import { type Refusal, useCall } from "./useCall";

/** Resolves to nothing if the server has accepted the form, otherwise to the error. */
// biome-ignore lint/suspicious/noConfusingVoidType: most operations return nothing
export type SendResult = Promise<void | Refusal | null | undefined>;

/**
 * Sends a form whose text stays in its fields until the server has accepted it. `finish` runs only after a success and
 * clears or closes the form, or thanks the learner. After an error, `refusal` is the message to show. Pressing the
 * button again while the request is pending sends nothing.
 */
export function useSending<Args extends unknown[]>(send: (...args: Args) => SendResult, finish: () => void) {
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
    /** Clears the error message. Must be called when the learner closes the message or changes the text. */
    forgetRefusal: forget,
  };
}
