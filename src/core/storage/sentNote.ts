import { persist } from "./persist";

/**
 * Says that something was sent and no answer came. Its value is the highest id that was known of equal entries before, so
 * that none of them is taken for the new one.
 */
export interface SentNote {
  read(): number | undefined;
  /** Without a value the note goes. */
  write(newest?: number): void;
}

/** The note for something that has one entry at most, such as the like of a post. */
export const noteAt = (key: string): SentNote => ({
  read: () => persist.getValueSync<number>(key) ?? undefined,
  write: (newest) => void (newest === undefined ? persist.removeKey(key) : persist.setValue(key, newest)),
});

/** The note with a stored draft. The form that stores another text there drops it. */
export const noteWithDraft = (draftKey: string): SentNote => {
  const readDraft = () => persist.getValueSync<{ sentAfter?: number }>(draftKey);
  return {
    read: () => readDraft()?.sentAfter,
    write: (sentAfter) => {
      const draft = readDraft();
      if (draft) void persist.setValue(draftKey, { ...draft, sentAfter });
    },
  };
};
