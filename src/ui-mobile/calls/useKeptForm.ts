import { useEffect, useRef, useState } from "react";
import { noteWithDraft, persist, type SentNote } from "@/core/storage";
import { useIsOwnerHere } from "./pageOwner";
import { useKeptSending } from "./useKeptSending";
import type { Outcome } from "./useSending";

interface KeptForm<Written> {
  /** Names the form; what is written in it is stored there. */
  key: string;
  begun: Written;
  /** What the form changes, as the school had it when the form was opened; missing for something new. */
  of?: string;
  send: (written: Written, note: SentNote) => Outcome;
  /** After a success: closes the form, or says thanks. */
  finish: () => void;
  /** The form was left meanwhile: why it was refused, or an empty text. */
  tell: (refusal: string) => void;
}

/**
 * A form whose words stay until the server has them, wherever it is opened again. Each change is stored, as the page or
 * the app may be ended at any time. Changes to what is another by now are void: they would undo what was written since.
 */
export function useKeptForm<Written extends object>(form: KeptForm<Written>) {
  const { key, begun, of, send, finish, tell } = form;
  const readKept = (wanted?: string) => {
    const stored = persist.getValueSync<{ of?: string; written: Written }>(key);
    return stored?.of === wanted ? stored?.written : undefined;
  };
  const [first] = useState<Written>(() => readKept(of) ?? begun);
  const [written, setWritten] = useState(first);
  // Two changes can come before the next drawing.
  const newest = useRef(first);
  const [openedOf] = useState(of);
  const isOwnerHere = useIsOwnerHere();
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  const keep = (change: Partial<Written>) => {
    // An upload may end once the form was left. It then belongs to words that still wait there, if there are any.
    const held = isOpen.current ? newest.current : readKept(openedOf);
    if (held) void persist.setValue(key, { of: openedOf, written: { ...held, ...change } });
  };
  const forget = () => void persist.removeKey(key);
  const sendKept = async () => {
    const refusal = await send(newest.current, noteWithDraft(key));
    if (!refusal) forget();
    return refusal;
  };
  const sending = useKeptSending(key, sendKept, finish, tell);
  return {
    ...sending,
    /** As the form was opened. */
    first,
    written,
    write: (change: Partial<Written>) => {
      newest.current = { ...newest.current, ...change };
      setWritten(newest.current);
      if (isOwnerHere()) keep(change);
    },
    /** Deletes the stored words. */
    forget,
    /**
     * The learner leaves the form. Changes to an old entry are dropped; a new text, or one that is being sent, stays.
     */
    leave: () => {
      if (openedOf !== undefined && !sending.isSending) forget();
    },
  };
}
