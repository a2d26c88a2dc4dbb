import { fetchStatus, navigatorScreens, TIME_TO_FETCH_SESSION_INFO } from "@/core/constants";
import { getIsServer } from "@/core/utils";
import type { SessionDataInitialData } from "./session";
import { notifiedVisitor } from "./sessionIds";

type State = SessionDataInitialData;
const RETRY_AFTER = 180_000;

interface Situation {
  now: number;
  networkReturnedAt: number;
  screen: string | null;
}

/**
 * Returns the id of the session whose location has to be fetched. Further sessions of the same learner use
 * the location that was fetched first.
 */
export function sessionToLocate(
  session: State,
  { now, networkReturnedAt, screen }: Situation,
): number | undefined {
  const { currentSessionId, lastLocationFetchedSessionId, fetchStatus: status, lastFetchTime } = session;
  if (getIsServer() || !currentSessionId || currentSessionId === lastLocationFetchedSessionId)
    return undefined;
  if (screen === navigatorScreens.PELLUMO_STARTUP_SCREEN) return undefined;
  const mayRetry =
    status === fetchStatus.FAILED &&
    (now - lastFetchTime >= RETRY_AFTER || networkReturnedAt > lastFetchTime);
  return status === fetchStatus.IDLE || mayRetry ? currentSessionId : undefined;
}

export function isSessionDue(session: State, inactiveSince: number | null, now: number): boolean {
  if (getIsServer() || !session.userDetails) return false;
  const wasAway = inactiveSince !== null && now - inactiveSince >= TIME_TO_FETCH_SESSION_INFO;
  return !session.currentSessionId || wasAway || session.updateLatestUserActivationType;
}

/**
 * Returns whether to take the visitor id from a notification or to create a new one. Undefined if the current id is
 * kept.
 */
export function visitorIdSource(session: State, params: Record<string, unknown>) {
  if (getIsServer()) return undefined;
  const { currentVisitorId, isVisitorIdUpdatedFromNotification } = session;
  const isNotified = notifiedVisitor(params) !== undefined && params.push_tempId !== currentVisitorId;
  if (isNotified && !isVisitorIdUpdatedFromNotification) return "notification";
  return currentVisitorId ? undefined : "new";
}
