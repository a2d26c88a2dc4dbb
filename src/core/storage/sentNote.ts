import { persist } from "./persist";

/**
 * Marker of a new entry, such as a like or a review, that was sent to the server but whose response never
 * arrived. Before a retry, the app uses the marker to look for the entry on the server.
 */
export interface UnconfirmedEntry {
  /** The highest entry id that was known before the request. If the server stored the entry, its id is higher. */
  newerThan: number;
  /** The lesson to which the entry belongs. When the request is retried, another lesson may be open. */
  lessonId?: number;
}

export interface SentNote {
  read(): UnconfirmedEntry | undefined;
  /** Deletes the note if `sent` is missing. */
  write(sent?: UnconfirmedEntry): void;
}

/** Stores under its own key that an entry, such as a like, was sent to the server but not confirmed. */
export const noteAt = (key: string): SentNote => ({
  read: () => persist.getValueSync<UnconfirmedEntry>(key) ?? undefined,
  write: (sent) => void (sent ? persist.setValue(key, sent) : persist.removeKey(key)),
});

/**
 * Stores inside a form's draft that the draft was sent to the server but not confirmed. If the learner
 * changes the text, the form stores a new draft without this note.
 */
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
