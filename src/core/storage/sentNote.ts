import { persist } from "./persist";

/** Describes an entry that was posted but whose response never arrived. */
export interface UnconfirmedEntry {
  /**
   * The highest id that was known before the entry was posted. Only an entry with a higher id can be the posted one.
   */
  newerThan: number;
  /** The lesson to which the entry was posted. At the retry, another lesson may be open. */
  lessonId?: number;
}

/** Stores that an entry was posted and its response is missing. */
export interface SentNote {
  read(): UnconfirmedEntry | undefined;
  /** Without a value, the note is deleted. */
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
