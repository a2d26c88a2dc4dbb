/** Whole seconds, and never the last id again: whoever signs in within its second still begins a new session. */
export const createNewSessionId = (now: number, lastId?: number | null): number =>
  Math.max(Math.floor(now / 1000), (lastId ?? 0) + 1);

/** The visitor that a notification's link names; a link can carry any text, and only a number can be an id. */
export function notifiedVisitor(params: Record<string, unknown>): number | undefined {
  const id = Number(params.push_tempId);
  return Number.isSafeInteger(id) && id > 0 ? id : undefined;
}

export const generateVisitorId = (userId: number, params: Record<string, unknown>, now: number): number =>
  Number(userId) || notifiedVisitor(params) || createNewSessionId(now);
