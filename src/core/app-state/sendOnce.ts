import type { ApiError, ApiResult } from "@/core/http";
import { persist } from "@/core/storage";
import { assertRecord } from "./attempt";

export interface NewEntry<Reply> {
  /** Where it is noted that an answer is missing: a key of the bundle's own, one for each list. */
  noteKey: string;
  /** What the learner wrote: something else is another entry. */
  text: string;
  /** An equal entry from earlier is another one. The highest id in the list until now, or the time where none was read. */
  newerThan: number;
  post: () => Promise<ApiResult<Reply>>;
  /** Looks among the newest entries for the learner's own with this text. Without a time-out it waits as usual. */
  find: (newerThan: number, timeout?: number) => Promise<Reply | undefined>;
}

interface Note {
  text: string;
  newerThan: number;
}

/** How long a look may take that the learner did not ask for. */
export const QUICK_LOOK = 5000;

/** Whether the platform has said no, and so has done nothing. */
export const isRefused = (reason: unknown): boolean => {
  const { errorCode = 0 } = (reason as Partial<ApiError> | null)?.error ?? {};
  return errorCode >= 400 && errorCode < 500;
};

/**
 * Posts something new that must not stand there twice. The platform may have taken it although no answer came, or the
 * app was ended meanwhile: then it is looked for, now and before it is posted again.
 */
export async function sendOnce<Reply>(entry: NewEntry<Reply>): Promise<ApiResult<Reply>> {
  const { noteKey, text, post } = entry;
  const noted = persist.getValueSync<Note>(noteKey);
  const isRepeat = noted?.text === text;
  const newerThan = isRepeat ? noted.newerThan : entry.newerThan;
  const forget = () => void persist.removeKey(noteKey);
  const look = async (timeout?: number) => {
    const found = await entry.find(newerThan, timeout);
    if (found) forget();
    return found && { response: found };
  };
  const earlier = isRepeat && (await look());
  if (earlier) return earlier;
  void persist.setValue(noteKey, { text, newerThan } satisfies Note);
  try {
    const result = await post();
    assertRecord(result.response);
    forget();
    return result;
  } catch (reason) {
    if (isRefused(reason)) {
      forget();
      throw reason;
    }
    const taken = await look(QUICK_LOOK).catch(() => undefined);
    if (taken) return taken;
    throw reason;
  }
}
