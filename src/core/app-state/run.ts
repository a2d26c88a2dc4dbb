import { apiErrorCodes } from "@/core/constants";
import { type ApiError, type ApiResult, isOutage } from "@/core/http";
import { learnerOf } from "@/core/identity";
import { crashReporter } from "@/core/log";
import type { Action, ActionContext, Sent } from "@/core/store";
import { I18n } from "@/i18n";
import type { RequestFailure } from "./attempt";
import { dropRepeat, repeatLater } from "./unanswered";
import { enter, findEqual, hasLostMarks, hasTwin, noteMarks, RENEWED, type UnderWay } from "./underWay";

type Key = string | number | boolean | null | undefined | readonly Key[];

export interface Operation<Reply> {
  start: Action;
  /**
   * For reads: what is asked for, such as this course or this page of a list. An equal request joins the one under
   * way, another one makes its answer void. Writes have none, because each of them counts.
   */
  key?: Key;
  /** Where the state keeps the answer, if it has a place for each course or list: others' answers stay valid. */
  place?: Key;
  /** For a read after a write: the answer under way may not know of it, so an equal request is void as well. */
  isAnew?: boolean;
  /**
   * For lists to which others add: a stored answer is shown at once, and the newer one as soon as it has come, unless
   * something else was asked for by then.
   */
  isFollowed?: boolean;
  /** For reads whose bundle decides by itself when to ask again after a failure. */
  hasOwnRetries?: boolean;
  /** For a further page of a list that keeps what it holds when its beginning is renewed: that still counts. */
  isFurther?: boolean;
  request: () => Promise<ApiResult<Reply>>;
  /** May refuse an answer by throwing what `failWith` makes. */
  succeed: (reply: Reply) => Action | Promise<Action>;
  fail: (error: RequestFailure) => Action;
  /**
   * Whom an answer still concerns: the learner who asked, nobody but them and visitors, or whoever is there. Only what
   * starts afresh with the next learner may be left to the first.
   */
  audience?: "learner" | "visitors" | "everyone";
}

export const failWith = (errorMessage: string): ApiError => ({
  error: { errorCode: apiErrorCodes.UNKNOWN_ERROR, errorMessage },
});

const brokenAnswer = () => failWith(I18n.t("errorHead.error_404"));

/** The answer could not be applied. Learners see what they see for any broken answer. */
function toFailure(reason: unknown): RequestFailure {
  const { error } = (reason ?? {}) as Partial<ApiError>;
  if (error?.errorMessage !== undefined) return error;
  crashReporter.notify(reason);
  return brokenAnswer().error;
}

/** Hands something to the store. What a listener makes of it afterwards no longer undoes it. */
function publish(
  { getState, dispatch }: ActionContext,
  action: Action,
  tell: (action: Action) => unknown = dispatch,
): unknown {
  const before = getState();
  try {
    return tell(action);
  } catch (error) {
    if (getState() === before) throw error;
    crashReporter.notify(error);
    return undefined;
  }
}

const retries = new WeakMap<object, () => unknown>();

/**
 * Repeats a read that has failed. It is found by the failure that it left in the store; undefined for the failures of
 * writes.
 */
export const retryOf = (failure: object | null | undefined) => (failure ? retries.get(failure) : undefined);

function showStart(context: ActionContext, start: Action, self: UnderWay): void {
  const before = context.getState();
  publish(context, start);
  noteMarks(self, before, context.getState());
}

/**
 * A read that was refused because an equal one is under way is asked again when that has ended, and once more when a
 * write has overtaken its answer.
 */
async function ask<Reply>({ request, key }: Operation<Reply>, isWanted: () => boolean) {
  const mayRepeat = () => key !== undefined && isWanted();
  for (let overtaken: ApiResult<Reply> | undefined; ; ) {
    try {
      const result = await request();
      if (!result.isOutdated || overtaken || !mayRepeat()) return result;
      overtaken = result;
    } catch (reason) {
      const { twinEnded } = (reason ?? {}) as Partial<ApiError>;
      if (twinEnded && mayRepeat()) await twinEnded;
      else if (overtaken) return overtaken;
      else throw reason;
    }
  }
}

/** Whether an answer still concerns whoever is there. */
function isWantedBy({ getState }: ActionContext, self: UnderWay, audience?: Operation<unknown>["audience"]) {
  const { learnerSession, authenticationData } = getState();
  if (self.isVoid) return false;
  if (audience === "everyone" || learnerSession === self.session) return true;
  return audience === "visitors" && !learnerOf(authenticationData);
}

/** What is shown was stored: shows what has changed since. */
async function follow<Reply>(
  context: ActionContext,
  { succeed, audience }: Operation<Reply>,
  asked: UnderWay,
  shown: ApiResult<Reply>,
): Promise<void> {
  const self = { ...asked, key: RENEWED };
  const leave = enter(context.store, self);
  try {
    const { response, isOutdated } = (await shown.renewed?.catch(() => undefined)) ?? shown;
    if (isOutdated || JSON.stringify(response) === JSON.stringify(shown.response)) return;
    const isWanted = () => isWantedBy(context, self, audience);
    const action = isWanted() && (await succeed(response));
    if (action && isWanted()) publish(context, action);
  } catch (error) {
    crashReporter.notify(error);
  } finally {
    leave();
  }
}

async function perform<Reply>(context: ActionContext, operation: Operation<Reply>, self: UnderWay): Sent {
  const { dispatch, getState, store } = context;
  const { start, succeed, fail, audience, isFollowed } = operation;
  const mayRepeat = self.key !== undefined && !operation.hasOwnRetries;
  const leave = enter(store, self);
  dropRepeat(store, self);
  const isWanted = () => isWantedBy(context, self, audience);
  const repeat = () => isWanted() && run(context, operation);
  try {
    showStart(context, start, self);
    self.session = getState().learnerSession;
    let result = await ask(operation, isWanted);
    if (result.isStandIn && mayRepeat) repeatLater(store, self, repeat);
    const apply = async ({ response }: ApiResult<Reply>): Promise<boolean> => {
      // What reads it may also store it, which an answer that doesn't count must not.
      const action = isWanted() && (await succeed(response));
      if (!action || !isWanted()) return false;
      // The store may ask for the same again.
      leave();
      // Who waits for the outcome goes on from a screen that knows of it.
      await publish(context, action, self.key === undefined ? dispatch : store.receive);
      return true;
    };
    const isApplied = await apply(result).catch(async (reason) => {
      // A stored answer may be incomplete. The request that renews it is already under way.
      if (!result.renewed) throw reason;
      enter(store, self);
      result = await result.renewed;
      return apply(result);
    });
    if (!isApplied) return { message: brokenAnswer().error.errorMessage };
    if (isFollowed && result.renewed && isWanted()) void follow(context, operation, self, result);
  } catch (reason) {
    // A record of its own: several requests may be refused with the same one.
    const error = { ...toFailure(reason) };
    // What the school doesn't have is not there at another try.
    if (self.key !== undefined && error.errorCode !== apiErrorCodes.NOT_FOUND) retries.set(error, repeat);
    // A second press is refused while the first is under way, whose outcome is the one that counts.
    const isRepeat = Boolean((reason as Partial<ApiError> | null)?.twinEnded) && hasTwin(store, self);
    if (isWanted() && !isRepeat) publish(context, { ...fail(error), isUnanswered: isOutage(error) });
    if (mayRepeat && error.errorCode === apiErrorCodes.API_TIMEOUT) repeatLater(store, self, repeat);
    return { message: error.errorMessage };
  } finally {
    leave();
  }
}

/** As `run`, for a view that waits for the outcome: nothing when the server took it, else what to tell the learner. */
export function send<Reply>(context: ActionContext, operation: Operation<Reply>): Sent {
  const { store, getState } = context;
  const { start, key, place, isAnew, isFurther } = operation;
  const self: UnderWay = {
    type: start.type,
    key: key === undefined ? undefined : JSON.stringify(key),
    place: JSON.stringify(place ?? null),
    session: getState().learnerSession,
    isVoid: false,
    isFurther,
    ended: Promise.resolve(),
    marked: [],
  };
  const equal = isAnew ? undefined : findEqual(store, self);
  if (equal) {
    if (hasLostMarks(equal, getState())) showStart(context, start, equal);
    return equal.ended as Sent;
  }
  const ended = perform(context, operation, self);
  self.ended = ended;
  return ended;
}

/**
 * Runs one request: its start, then its success or failure. Every throw ends in the failure, and what arrives for a
 * learner who has left, or after something else was asked for, is dropped. A read that got no answer is repeated until
 * there is one.
 */
export async function run<Reply>(context: ActionContext, operation: Operation<Reply>): Promise<void> {
  await send(context, operation);
}
