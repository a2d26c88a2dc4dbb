import { apiErrorCodes } from "@/core/constants";
import type { ApiError, ApiResult } from "@/core/http";
import { crashReporter } from "@/core/log";
import type { Action, ActionContext, AppStore } from "@/core/store";
import { I18n } from "@/i18n";

export type Failure = ApiError["error"];

export interface Operation<Reply> {
  start: Action;
  request: () => Promise<ApiResult<Reply>>;
  /** May refuse an answer by throwing what `refuse` makes. */
  succeed: (reply: Reply) => Action | Promise<Action>;
  fail: (error: Failure) => Action;
  /** Whom an answer still concerns: the learner who asked, nobody but them and visitors, or whoever is there. */
  audience?: "learner" | "visitors" | "everyone";
}

export const refuse = (errorMessage: string): ApiError => ({
  error: { errorCode: apiErrorCodes.UNKNOWN_ERROR, errorMessage },
});

/** The answer could not be applied. Learners see what they see for any broken answer. */
function toFailure(reason: unknown): Failure {
  const { error } = (reason ?? {}) as Partial<ApiError>;
  if (error?.errorMessage !== undefined) return error;
  crashReporter.notify(reason);
  return refuse(I18n.t("errorHead.error_404")).error;
}

const NOBODY = "";

/** Names a stretch of being signed in; a new token for the same learner does not end it. */
export function sessionOf({ authenticationData }: StoreStates): string {
  const { studentId, userAuthenticatedTimeStamp } = authenticationData;
  return studentId ? `${studentId} since ${userAuthenticatedTimeStamp}` : NOBODY;
}

/** The operations under way by the type of their start. */
const running = new WeakMap<AppStore, string[]>();

function enter(store: AppStore, type: string) {
  const types = running.get(store) ?? [];
  running.set(store, types);
  types.push(type);
  return {
    isAlone: () => types.filter((other) => other === type).length === 1,
    leave: () => void types.splice(types.indexOf(type), 1),
  };
}

/** Hands a success to the store. What a listener makes of it afterwards no longer undoes it. */
function publish({ dispatch, getState }: ActionContext, action: Action): void {
  const before = getState();
  try {
    dispatch(action);
  } catch (error) {
    if (getState() === before) throw error;
    crashReporter.notify(error);
  }
}

/**
 * Runs one request of authentication: its start, then its success or failure. What arrives for a learner who is no
 * longer the one signed in is dropped, and an answer that can't be applied is a failure.
 */
export async function run<Reply>(context: ActionContext, operation: Operation<Reply>): Promise<void> {
  const { dispatch, getState, store } = context;
  const { start, request, succeed, fail, audience } = operation;
  dispatch(start);
  const session = sessionOf(getState());
  const { isAlone, leave } = enter(store, start.type);
  const isWanted = () => {
    const current = sessionOf(getState());
    return audience === "everyone" || current === session || (audience === "visitors" && current === NOBODY);
  };
  try {
    const { response } = await request();
    const action = await succeed(response);
    if (isWanted()) publish(context, action);
  } catch (reason) {
    const error = toFailure(reason);
    // A second press is refused while the first is under way, whose outcome is the one that counts.
    const isRepeat = error.errorCode === apiErrorCodes.THROTTLED && !isAlone();
    if (isWanted() && !isRepeat) dispatch(fail(error));
  } finally {
    leave();
  }
}
