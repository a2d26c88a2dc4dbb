import type { ApiError, ApiResult } from "@/core/http";
import type { Sent, SentNote } from "@/core/storage";
import { assertRecord } from "./attempt";

interface NewEntry<Reply> {
  note: SentNote;
  /** What is known before it is sent for the first time. */
  describe?: () => Promise<Sent>;
  post: () => Promise<ApiResult<Reply>>;
  /** Looks for the entry on the platform. Without a timeout it waits as usual. */
  find: (sent: Sent, timeout?: number) => Promise<Reply | undefined>;
}

/** Timeout for a look that the learner did not ask for. */
export const QUICK_LOOK = 5000;

/** Whether the platform has said no, and so has done nothing. */
export const isRefused = (reason: unknown): boolean => {
  const { errorCode = 0 } = (reason as Partial<ApiError> | null)?.error ?? {};
  return errorCode >= 400 && errorCode < 500;
};

/**
 * Posts an entry that must not stand there twice. Where no answer came, the platform may have stored it all the same: it is
 * looked for at once, and before it is posted again.
 */
export async function sendOnce<Reply>(entry: NewEntry<Reply>): Promise<ApiResult<Reply>> {
  const { note, post, find } = entry;
  const noted = note.read();
  const sent = noted ?? (await entry.describe?.()) ?? { newerThan: 0 };
  const look = async (timeout?: number) => {
    const found = await find(sent, timeout);
    if (found) note.write();
    return found && { response: found };
  };
  const earlier = noted && (await look());
  if (earlier) return earlier;
  note.write(sent);
  try {
    const result = await post();
    assertRecord(result.response);
    note.write();
    return result;
  } catch (reason) {
    if (isRefused(reason)) note.write();
    const stored = !isRefused(reason) && (await look(QUICK_LOOK).catch(() => undefined));
    if (stored) return stored;
    throw reason;
  }
}

/** Stands for the newest entry of a list that can't be read: then none is taken for the new one. */
const UNKNOWN = Number.MAX_SAFE_INTEGER;

const idsOf = (entries: { id: number }[]) => entries.map(({ id }) => id);

interface Draft<Entry> {
  /** Missing for a form without a draft, which learns of a lost answer as of any failure. */
  note?: SentNote;
  /** The ids that the app knows of the list; without them the list is read first. */
  known?: readonly number[];
  lessonId?: number;
  post: () => Promise<ApiResult<Entry>>;
  /** Reads the learner's own entries that say the same as the draft. */
  readEqual: (timeout?: number, lessonId?: number) => Promise<Entry[]>;
}

/** Posts what a learner has written. An entry is the same only if it comes from the same draft. */
export async function sendDraft<Entry extends { id: number }>(
  draft: Draft<Entry>,
): Promise<ApiResult<Entry>> {
  const { note, known, lessonId, post, readEqual } = draft;
  if (!note) return post();
  return sendOnce<Entry>({
    note,
    describe: async () => {
      const ids = known ?? (await readEqual(QUICK_LOOK, lessonId).then(idsOf, () => [UNKNOWN]));
      return { newerThan: Math.max(0, ...ids), lessonId };
    },
    post,
    find: async (sent, timeout) =>
      (await readEqual(timeout, sent.lessonId)).find(({ id }) => id > sent.newerThan),
  });
}
