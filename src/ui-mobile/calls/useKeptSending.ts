import { useEffect } from "react";
import { useTranslation } from "@/i18n";
import { type SendResult, useSending } from "./useSending";

type Send<Args extends unknown[]> = (...args: Args) => SendResult;

const underWay = new Map<string, SendResult>();
const inView = new Set<string>();
let learner = 0;

/**
 * Must be called when another learner signs in, so that the new learner doesn't see the previous learner's
 * pending requests or their results.
 */
export function forgetSendings(): void {
  learner++;
  underWay.clear();
}

/** Whether the form's request is still pending. */
export const isBeingSent = (form = ""): boolean => underWay.has(form);

/**
 * Wraps `send`, so that a form has only one pending request. If the form is sent again before the response has come,
 * both calls resolve to the same result.
 */
export const sendingOf =
  <Args extends unknown[]>(form: string, send: Send<Args>): Send<Args> =>
  (...args) => {
    const earlier = underWay.get(form);
    if (earlier) return earlier;
    const sender = learner;
    const sending = (async () => {
      try {
        return await send(...args);
      } finally {
        if (sender === learner) underWay.delete(form);
      }
    })();
    underWay.set(form, sending);
    return sending;
  };

/**
 * Like `useSending`, for a form that can be closed while its request is pending. `form` identifies the form. If the
 * learner opens the form again before the response has come, the form shows the pending state. If the form is closed
 * when the response comes, `tell` is called with the error message, or with an empty text after a success.
 */
export function useKeptSending<Args extends unknown[]>(
  form: string,
  send: Send<Args>,
  finish: () => void,
  tell: (refusal: string) => void,
) {
  const { t } = useTranslation("common");
  const sendKept = sendingOf(form, async (...args: Args) => {
    const sender = learner;
    const refusal = await send(...args);
    if (sender === learner && !inView.has(form))
      tell(refusal ? refusal.message || t("errorHead.unexpectedError") : "");
    return refusal;
  });
  const sending = useSending(sendKept, finish);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a request from before the form was opened counts
  useEffect(() => {
    inView.add(form);
    if (isBeingSent(form)) void sending.submit(...([] as unknown as Args));
    return () => void inView.delete(form);
  }, [form]);
  return sending;
}
