/**
 * The id is the current time in seconds. It always exceeds the last id, so that two sign-ins within one second get
 * different sessions.
 */
export const createNewSessionId = (now: number, lastId?: number | null): number =>
  Math.max(Math.floor(now / 1000), (lastId ?? 0) + 1);

/**
 * Reads the visitor id from a notification's link. The link can contain any text, and only a positive integer is a
 * valid id.
 */
export function notifiedVisitor(params: Record<string, unknown>): number | undefined {
  const id = Number(params.push_tempId);
  return Number.isSafeInteger(id) && id > 0 ? id : undefined;
}

export const generateVisitorId = (userId: number, params: Record<string, unknown>, now: number): number =>
  Number(userId) || notifiedVisitor(params) || createNewSessionId(now);
