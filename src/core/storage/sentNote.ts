import { persist } from "./persist";

/** An entry, such as a like or a review, that was sent to the server but whose response never arrived. */
export interface UnconfirmedEntry {
  /** The highest entry id that was known before the request. If the server stored the entry, its id is higher. */
  newerThan: number;
  /** The lesson to which the entry belongs. When the request is retried, another lesson may be open. */
  lessonId?: number;
}

/** Reads and writes the note that an entry was sent but its response is missing. */
export interface SentNote {
  read(): UnconfirmedEntry | undefined;
  /** Stores the note, or deletes it if `sent` is missing. */
  write(sent?: UnconfirmedEntry): void;
}

/** Creates the note for an entry that can exist only once, such as a learner's like of a post. */
export const noteAt = (key: string): SentNote => ({
  read: () => persist.getValueSync<UnconfirmedEntry>(key) ?? undefined,
  write: (sent) => void (sent ? persist.setValue(key, sent) : persist.removeKey(key)),
});

/** Creates a note that is stored inside a draft. When the form stores a new text as the draft, the note is deleted. */
export const noteWithDraft = (draftKey: string): SentNote => {
  const readDraft = () => persist.getValueSync<{ sent?: UnconfirmedEntry }>(draftKey);
  return {
    read: () => readDraft()?.sent,
    write: (sent) => {
      const draft = readDraft();
      if (draft) void persist.setValue(draftKey, { ...draft, sent });
    },
  };
};
