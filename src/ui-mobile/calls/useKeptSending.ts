import { useEffect } from "react";
import { useTranslation } from "@/i18n";
import { type Outcome, useSending } from "./useSending";

type Send<Args extends unknown[]> = (...args: Args) => Outcome;

const underWay = new Map<string, Outcome>();
const inView = new Set<string>();
let learner = 0;

/** Somebody else is there: they neither wait for what the learner before has sent nor hear how that ended. */
export function forgetSendings(): void {
  learner++;
  underWay.clear();
}

/** Whether what a form had to send is still on its way. */
export const isBeingSent = (form = ""): boolean => underWay.has(form);

/** Whoever sends a form again while it is on its way waits for the same outcome. */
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
 * As `useSending`, for a form that can be left while it sends: it is known by its name. Opened again meanwhile, it waits
 * with what was sent; where it is not there at the end, `tell` gets the refusal, or an empty text.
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: only what was under way before the form opened
  useEffect(() => {
    inView.add(form);
    if (isBeingSent(form)) void sending.submit(...([] as unknown as Args));
    return () => void inView.delete(form);
  }, [form]);
  return sending;
}
