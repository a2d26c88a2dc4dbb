import { apiErrorCodes } from "@/core/constants";
import { withoutQuery } from "@/core/log";
import { isWebPlatformBasedApp } from "@/core/utils";
import { takeAhead } from "./ahead";
import { emptyBudget, isSpent, spend, untilRoom } from "./budget";
import {
  type CachedAnswer,
  deleteApiCachedData,
  deleteSupportingApiCachedData,
  getCachedData,
  getWriteOrDeleteApiConfigData,
  keyOf,
  setCachedDataToPersist,
} from "./cache";
import { sendRequest } from "./client";
import { assertAnswer } from "./emptyAnswer";
import { isOutage, isUnauthorized, logFailure, refusal, toFailure } from "./failures";
import { absoluteUrl, isApiHost } from "./hosts";
import { findTwin, register } from "./inFlight";
import type { AnyReply, ApiError, ApiResult, HttpRequestOptions, ShapedCall } from "./models";
import { expectAnswer, voidReadsAbout } from "./pendingAnswers";
import { learnTime } from "./schoolClock";
import { readSession } from "./session";
import { shape } from "./shape";
import { handleUnauthorized, isStillSignedIn } from "./unauthorized";

const TIMEOUT = 20_000;
/** If a request is still pending this many milliseconds after its timeout, it is aborted. */
const GRACE = 2000;

let budget = emptyBudget;

/**
 * Resolves as soon as background requests may be sent. Part of the request limit is reserved for the pages that the
 * learner opens.
 */
export async function waitForRoom(): Promise<void> {
  for (let wait = untilRoom(budget, Date.now()); wait > 0; wait = untilRoom(budget, Date.now()))
    await new Promise((resolve) => setTimeout(resolve, wait));
}

/** Sends every request of the app. Features call it through `httpApi`. Rejects with an `ApiError`. */
export function executeCall<Reply = AnyReply>(call: HttpRequestOptions): Promise<ApiResult<Reply>> {
  const twin = call.skipDuplicateCheck ? undefined : findTwin(call);
  if (twin) {
    const address = withoutQuery(call.url);
    console.log(`:::::: Multiple HTTP request . Dropping HTTP request ::::::  ${address}`);
    return answerRepeat(call, twin.ended);
  }
  const release = register(call);
  budget = spend(budget, isApiHost(call.url), Date.now());
  if (isSpent(budget)) {
    release();
    return Promise.reject(refusal());
  }
  return answer(shape(call), release);
}

/**
 * Handles a request while an equal request is pending. A valid cached response is returned, and its `renewed`
 * promise resolves after the pending request has ended. Without such a response, the new request is refused.
 */
async function answerRepeat(call: HttpRequestOptions, twinEnded: Promise<void>): Promise<ApiResult> {
  const { isCachedCodeServed, cachedData } = await readStored(shape(call));
  if (cachedData && isCachedCodeServed) {
    const renewed = twinEnded.then(async () => (await readStored(shape(call))).cachedData ?? cachedData);
    return { ...cachedData, renewed };
  }
  throw { ...refusal(), twinEnded } satisfies ApiError;
}

/**
 * Returns a valid cached response at once and renews it in the background. A stale cached response is only returned
 * if the request fails.
 */
async function answer(call: ShapedCall, release: () => void): Promise<ApiResult> {
  const { isCachedCodeServed, cachedData } = await readStored(call);
  const fresh = fetchFresh(call, release);
  if (cachedData && isCachedCodeServed) {
    fresh.catch(() => undefined);
    return { ...cachedData, renewed: fresh };
  }
  return fresh.catch(async (error: ApiError) => {
    // The cache is read again, because a write may have deleted the response while the request was pending.
    const standIn = cachedData && isOutage(error.error) && (await readStored(call)).cachedData;
    if (standIn) return { ...standIn, isStandIn: true };
    throw error;
  });
}

async function fetchFresh(call: ShapedCall, release: () => void): Promise<ApiResult> {
  const endWaiting = expectAnswer(keyOf(call.url, call.params, call.body));
  const sentAt = Date.now();
  try {
    const reply = await send(call);
    assertAnswer(call, reply);
    learnTime(call, reply, sentAt);
    const result = { response: reply.data, lastFetchId: call.lastFetchId };
    const isCurrent = endWaiting();
    updateCache(call, result, isCurrent);
    return isCurrent || call.method !== "get" ? result : { ...result, isOutdated: true };
  } catch (failure) {
    throw toApiError(call, failure);
  } finally {
    endWaiting();
    release();
  }
}

function send(call: ShapedCall) {
  const ahead = takeAhead(call);
  return ahead ? ahead.then((reply) => reply ?? sendNow(call)) : sendNow(call);
}

function sendNow(call: ShapedCall) {
  const watchdog = new AbortController();
  const timeout = call.timeout || TIMEOUT;
  const cancel = () => watchdog.abort("Cancelled on timeout by executeHttpRequest");
  const timer = setTimeout(cancel, timeout + GRACE);
  const request = { ...call, url: absoluteUrl(call.url), timeout, signal: watchdog.signal };
  return sendRequest(request).finally(() => clearTimeout(timer));
}

function toApiError(call: ShapedCall, failure: unknown): ApiError {
  logFailure(call, failure);
  if (isUnauthorized(failure)) handleUnauthorized(call);
  const error = toFailure(failure, Boolean(call.token));
  if (error.errorCode === apiErrorCodes.NOT_FOUND && isApiHost(call.url)) deleteApiCachedData(call.url);
  return { error, lastFetchId: call.lastFetchId };
}

const usesCache = ({ authToken, store, isWebView }: HttpRequestOptions) =>
  Boolean(authToken && store) && !isWebPlatformBasedApp && !isWebView;

async function readStored(call: ShapedCall): Promise<CachedAnswer> {
  const { method, url, params, body, store } = call;
  if (!store || !usesCache(call) || params.forceRefresh) return { isCachedCodeServed: false };
  return getCachedData(method, url, params, body, readSession(store).learnerId);
}

function updateCache(call: ShapedCall, result: ApiResult, isCurrent: boolean): void {
  const { method, url, params, body, store } = call;
  if (method !== "get") {
    deleteSupportingApiCachedData(getWriteOrDeleteApiConfigData(url));
    voidReadsAbout(url);
  }
  // If another learner has signed in since the request was sent, the response must not be cached as the new learner's
  // data.
  if (isCurrent && store && usesCache(call) && isStillSignedIn(call))
    setCachedDataToPersist(method, url, params, body, result, readSession(store).learnerId);
}
