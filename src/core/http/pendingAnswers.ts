interface PendingAnswer {
  cacheKey: string;
  /** Something was written since it was asked for, so it may tell how things were before. */
  isVoid: boolean;
}

const pending = new Set<PendingAnswer>();

/** Follows a read that is to be kept. Ends it, and tells whether its answer still counts. */
export function expectAnswer(cacheKey: string): () => boolean {
  const answer: PendingAnswer = { cacheKey, isVoid: false };
  pending.add(answer);
  return () => pending.delete(answer) && !answer.isVoid;
}

/** The answers under way whose keys begin so will not be kept. */
export function voidPendingAnswers(prefix: string): void {
  for (const answer of pending) if (answer.cacheKey.startsWith(prefix)) answer.isVoid = true;
}

/** After a write: what stands at its address, and the list that this is in, may have been read before it. */
export function voidReadsAbout(url: string): void {
  const address = url.replace(/\/$/, "");
  const list = address.slice(0, address.lastIndexOf("/"));
  for (const read of [address, list]) for (const end of ["_", "/_"]) voidPendingAnswers(read + end);
}
