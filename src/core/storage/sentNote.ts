import { persist } from "./persist";

/** What was sent without an answer. */
export interface Sent {
  /** The highest id that was known of equal entries before: none of them is taken for the new one. */
  newerThan: number;
  /** The lesson to which it was sent. Another one may be in view at the next try. */
  lessonId?: number;
}

/** Where it is noted that something was sent and no answer came. */
export interface SentNote {
  read(): Sent | undefined;
  /** Without a value the note goes. */
  write(sent?: Sent): void;
}

/** The note for something that has one entry at most, such as the like of a post. */
export const noteAt = (key: string): SentNote => ({
  read: () => persist.getValueSync<Sent>(key) ?? undefined,
  write: (sent) => void (sent ? persist.setValue(key, sent) : persist.removeKey(key)),
});

/** The note with a stored draft. The form that stores another text there drops it. */
export const noteWithDraft = (draftKey: string): SentNote => {
  const readDraft = () => persist.getValueSync<{ sent?: Sent }>(draftKey);
  return {
    read: () => readDraft()?.sent,
    write: (sent) => {
      const draft = readDraft();
      if (draft) void persist.setValue(draftKey, { ...draft, sent });
    },
  };
};
