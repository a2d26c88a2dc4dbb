import { useEffect, useRef, useState } from "react";
import { noteWithDraft, persist, type SentNote } from "@/core/storage";
import { useIsOwnerHere } from "./pageOwner";
import { useKeptSending } from "./useKeptSending";
import type { SendResult } from "./useSending";

interface KeptForm<Written> {
  /** Storage key of the form's draft. */
  key: string;
  begun: Written;
  /** JSON of the entry that the form edits, as it was when the form was opened. Undefined for a new entry. */
  of?: string;
  send: (written: Written, note: SentNote) => SendResult;
  /** Called after a success. Closes the form or thanks the learner. */
  finish: () => void;
  /**
   * Called with the result if the learner left the form before the response came: the error message, or an empty text
   * after a success.
   */
  tell: (refusal: string) => void;
}

/**
 * A form whose draft is stored until the server has accepted the text. Each change is stored, because the page or the
 * app may be closed at any time. If the form edits an existing entry, and the entry has changed on the server since the
 * draft was begun, the draft is ignored. It would overwrite the newer version of the entry.
 */
export function useKeptForm<Written extends object>(form: KeptForm<Written>) {
  const { key, begun, of, send, finish, tell } = form;
  const readKept = (wanted?: string) => {
    const stored = persist.getValueSync<{ of?: string; written: Written }>(key);
    return stored?.of === wanted ? stored?.written : undefined;
  };
  const [first] = useState<Written>(() => readKept(of) ?? begun);
  const [written, setWritten] = useState(first);
  // Two changes can come before the next render, so a ref holds the newest values.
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
    // An upload may finish after the learner has left the form. Its result is then added to the stored draft, unless
    // the draft has been deleted.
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
    /** The values with which the form was opened. */
    first,
    written,
    write: (change: Partial<Written>) => {
      newest.current = { ...newest.current, ...change };
      setWritten(newest.current);
      if (isOwnerHere()) keep(change);
    },
    /** Deletes the stored draft. */
    forget,
    /**
     * Must be called when the learner leaves the form. If the form edits an existing entry, this deletes the draft,
     * unless it is being sent. The draft of a new entry is kept.
     */
    leave: () => {
      if (openedOf !== undefined && !sending.isSending) forget();
    },
  };
}
