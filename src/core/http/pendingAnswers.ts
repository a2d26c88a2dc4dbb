interface PendingAnswer {
  cacheKey: string;
  /** The app has changed data on the server after this request was sent, so the response may contain the old data. */
  isVoid: boolean;
}

const pending = new Set<PendingAnswer>();

/**
 * Registers a pending request whose response may be cached. The returned function removes it, and returns whether the
 * response is still valid.
 */
export function expectAnswer(cacheKey: string): () => boolean {
  const answer: PendingAnswer = { cacheKey, isVoid: false };
  pending.add(answer);
  return () => pending.delete(answer) && !answer.isVoid;
}

/** Prevents pending responses from being cached if their keys start with the prefix. */
export function voidPendingAnswers(prefix: string): void {
  for (const answer of pending) if (answer.cacheKey.startsWith(prefix)) answer.isVoid = true;
}

/**
 * Called after a write. Prevents the responses of pending reads from being cached if they read the same URL or the
 * list that contains the changed entry, because these responses may contain the old data.
 */
export function voidReadsAbout(url: string): void {
  const address = url.replace(/\/$/, "");
  const list = address.slice(0, address.lastIndexOf("/"));
  for (const read of [address, list]) for (const end of ["_", "/_"]) voidPendingAnswers(read + end);
}
