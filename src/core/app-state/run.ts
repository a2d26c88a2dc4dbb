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
   * For reads: identifies the requested data, such as a course or one page of a list. A request with the same key
   * joins the pending one. After a request with another key, the response to the pending one is ignored. Writes have
   * no key, because each write must be sent.
   */
  key?: Key;
  /**
   * Identifies the part of the state that the response fills, for example by a course's id. A new request
   * only cancels older requests for the same part.
   */
  place?: Key;
  /**
   * For a read after a write. A request that is already pending may return data without the change, so it is replaced
   * even if it has the same key.
   */
  isAnew?: boolean;
  /**
   * For lists to which other people add entries. A cached response is shown at once, and replaced when the newer
   * response arrives, unless something else was requested in the meantime.
   */
  isFollowed?: boolean;
  /**
   * Repeats a read that got no response when a lost network has returned. By then, the learner may be anywhere in the
   * app, so the response must not open a page or change a purchase, a sign-in or a form.
   */
  isRepeatedOnline?: boolean;
  /**
   * Whether the request fetches a further page of a list. Such a request doesn't cancel a pending refresh of the
   * list's first pages.
   */
  isFurther?: boolean;
  request: () => Promise<ApiResult<Reply>>;
  /** May reject a response by throwing the result of `failWith`. */
  succeed: (reply: Reply) => Action | Promise<Action>;
  fail: (error: RequestFailure) => Action;
  /**
   * Who may be using the app when the response arrives: only the learner who made the request ("learner", the
   * default), also a visitor after this learner has signed out ("visitors"), or anybody ("everyone"). A
   * response for anyone else is dropped, so the store bundle must reset its state when the learner changes.
   * Otherwise, the state would stay at "loading".
   */
  audience?: "learner" | "visitors" | "everyone";
}

export const failWith = (errorMessage: string): ApiError => ({
  error: { errorCode: apiErrorCodes.UNKNOWN_ERROR, errorMessage },
});

const brokenAnswer = () => failWith(I18n.t("errorHead.error_404"));

/**
 * Converts anything thrown into a failure. Unexpected errors are reported, and learners see the message for a broken
 * response.
 */
function toFailure(reason: unknown): RequestFailure {
  const { error } = (reason ?? {}) as Partial<ApiError>;
  if (error?.errorMessage !== undefined) return error;
  crashReporter.notify(reason);
  return brokenAnswer().error;
}

/**
 * Dispatches an action. If a listener throws after the state has changed, the error is only reported, because the
 * action has taken effect.
 */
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
 * Returns the function that repeats a failed read, or undefined for a failed write. `failure` is the error object in
 * the store.
 */
export const retryOf = (failure: object | null | undefined) => (failure ? retries.get(failure) : undefined);

function showStart(context: ActionContext, start: Action, self: UnderWay): void {
  const before = context.getState();
  publish(context, start);
  noteMarks(self, before, context.getState());
}

/**
 * Sends a request. If a read is refused because an equal read is pending, it is repeated when the pending read has
 * ended. If a write has made the response to a read outdated, the read is repeated once.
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

/** Whether the response is still meant for whoever is using the app now. */
function isWantedBy({ getState }: ActionContext, self: UnderWay, audience?: Operation<unknown>["audience"]) {
  const { learnerSession, authenticationData } = getState();
  if (self.isVoid) return false;
  if (audience === "everyone" || learnerSession === self.session) return true;
  return audience === "visitors" && !learnerOf(authenticationData);
}

/** After a cached response was shown, waits for the newer one and applies it if it differs. */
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
    if (action && isWanted()) publish(context, { ...action, isNewer: true });
  } catch (error) {
    crashReporter.notify(error);
  } finally {
    leave();
  }
}

async function perform<Reply>(context: ActionContext, operation: Operation<Reply>, self: UnderWay): Sent {
  const { dispatch, getState, store } = context;
  const { start, succeed, fail, audience, isFollowed, isRepeatedOnline } = operation;
  const leave = enter(store, self);
  dropRepeat(store, self);
  const isWanted = () => isWantedBy(context, self, audience);
  const repeat = () => isWanted() && run(context, operation);
  try {
    showStart(context, start, self);
    self.session = getState().learnerSession;
    let result = await ask(operation, isWanted);
    if (result.isStandIn && isRepeatedOnline) repeatLater(store, self, repeat, operation);
    const apply = async ({ response }: ApiResult<Reply>): Promise<boolean> => {
      // `succeed` may also store the response, so it must not run for a response that is no longer wanted.
      const action = isWanted() && (await succeed(response));
      if (!action || !isWanted()) return false;
      // This request is unregistered before the action is dispatched. The action may trigger the same request again,
      // and the new request must not join the finished one.
      leave();
      // `receive` resolves when the views have been notified of the new data. Code that awaits this request continues
      // only after that.
      await publish(context, action, self.key === undefined ? dispatch : store.receive);
      return true;
    };
    const isApplied = await apply(result).catch(async (reason) => {
      // A cached response may be incomplete. In this case, the newer response is used, which is already being
      // fetched.
      if (!result.renewed) throw reason;
      enter(store, self);
      result = await result.renewed;
      return apply(result);
    });
    if (!isApplied) return { message: brokenAnswer().error.errorMessage };
    if (isFollowed && result.renewed && isWanted()) void follow(context, operation, self, result);
  } catch (reason) {
    // The error is copied because `retries` uses it as a key, and several requests may be rejected with the same
    // object.
    const error = { ...toFailure(reason) };
    // After a "not found" response, a retry would fail, too.
    if (self.key !== undefined && error.errorCode !== apiErrorCodes.NOT_FOUND) retries.set(error, repeat);
    // If the learner presses a button twice, the second request is refused while the first is pending. This failure
    // isn't dispatched, because only the result of the first request counts.
    const isRepeat = Boolean((reason as Partial<ApiError> | null)?.twinEnded) && hasTwin(store, self);
    if (isWanted() && !isRepeat) publish(context, { isUnanswered: isOutage(error), ...fail(error) });
    if (isRepeatedOnline && error.errorCode === apiErrorCodes.API_TIMEOUT)
      repeatLater(store, self, repeat, operation);
    return { message: error.errorMessage };
  } finally {
    leave();
  }
}

/** Like `run`, but resolves to nothing on success, and to the message for the learner on failure. */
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
 * Sends a request and dispatches its start action, then its success or failure action. Any thrown error leads to the
 * failure action. The response is dropped if the learner has changed or a newer request has replaced this one.
 */
export async function run<Reply>(context: ActionContext, operation: Operation<Reply>): Promise<void> {
  await send(context, operation);
}
