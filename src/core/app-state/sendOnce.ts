import type { ApiError, ApiResult } from "@/core/http";
import type { SentNote, UnconfirmedEntry } from "@/core/storage";
import { assertRecord } from "./attempt";

interface NewEntry<Reply> {
  note: SentNote;
  /**
   * Collects what `find` needs to recognize the new entry. Runs before each attempt. `earlier` describes the previous
   * attempt, if the server may have stored its entry.
   */
  describe?: (earlier?: UnconfirmedEntry) => Promise<UnconfirmedEntry>;
  post: () => Promise<ApiResult<Reply>>;
  /** Looks for the entry on the server. Without `timeout`, the usual request timeout applies. */
  find: (sent: UnconfirmedEntry, timeout?: number) => Promise<Reply | undefined>;
}

/** Short timeout in milliseconds for lookups whose failure is ignored. */
export const QUICK_LOOK = 5000;

/** Whether the server has rejected the request, so that nothing was stored. */
export const isRefused = (reason: unknown): boolean => {
  const { errorCode = 0 } = (reason as Partial<ApiError> | null)?.error ?? {};
  return errorCode >= 400 && errorCode < 500;
};

/**
 * Posts an entry that must not be stored twice. If no response arrives, the server may have stored the entry anyway.
 * This function therefore looks for the entry on the server at once, and again before a retry.
 */
export async function sendOnce<Reply>(entry: NewEntry<Reply>): Promise<ApiResult<Reply>> {
  const { note, post, find } = entry;
  const look = async (sent: UnconfirmedEntry, timeout?: number) => {
    const found = await find(sent, timeout);
    if (found) note.write();
    return found && { response: found };
  };
  const noted = note.read();
  const earlier = noted && (await look(noted));
  if (earlier) return earlier;
  const sent = (await entry.describe?.(noted)) ?? { newerThan: 0 };
  note.write(sent);
  try {
    const result = await post();
    assertRecord(result.response);
    note.write();
    return result;
  } catch (reason) {
    if (isRefused(reason)) note.write();
    const stored = !isRefused(reason) && (await look(sent, QUICK_LOOK).catch(() => undefined));
    if (stored) return stored;
    throw reason;
  }
}

/**
 * Used as the newest known id if the list can't be read before the first attempt. No entry has a higher id, so none is
 * mistaken for the new one.
 */
const UNKNOWN = Number.MAX_SAFE_INTEGER;

const idsOf = (entries: { id: number }[]) => entries.map(({ id }) => id);

interface Draft<Entry> {
  /**
   * Stores that the draft was sent, until the server has confirmed or refused it. Without `note`, a retry
   * after a lost response may create a duplicate.
   */
  note?: SentNote;
  /**
   * Ids of the entries that the app has already loaded. The new entry is recognized by its higher id. Without
   * `known`, `readEqual` fetches the earlier entries first.
   */
  known?: readonly number[];
  lessonId?: number;
  post: () => Promise<ApiResult<Entry>>;
  /** Fetches the learner's own entries that have the same content as the draft. */
  readEqual: (timeout?: number, lessonId?: number) => Promise<Entry[]>;
}

/** Posts what a learner has written, but never the same draft twice. The same text written again is a new draft. */
export async function sendDraft<Entry extends { id: number }>(
  draft: Draft<Entry>,
): Promise<ApiResult<Entry>> {
  const { note, known, lessonId, post, readEqual } = draft;
  if (!note) return post();
  return sendOnce<Entry>({
    note,
    describe: async (earlier) => {
      const ids = known ?? (await readEqual(QUICK_LOOK, lessonId).then(idsOf, () => undefined));
      if (ids) return { newerThan: Math.max(0, ...ids), lessonId };
      return earlier ?? { newerThan: UNKNOWN, lessonId };
    },
    post,
    find: async (sent, timeout) =>
      (await readEqual(timeout, sent.lessonId)).find(({ id }) => id > sent.newerThan),
  });
}
