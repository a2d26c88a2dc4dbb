/*
 * Handles three requests about a live class: reporting attendance, registering for the meeting and
 * fetching the class's current state. Attendance ends in a store update, registration hands its
 * result to the caller's callbacks, and the fetch leaves the order of its start, success and
 * failure actions to `run`. Attendance and registration catch a failed request themselves.
 */
import { type RequestFailure, run } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import { OS } from "@/core/constants";
import type { ApiError } from "@/core/http";
import { crashReporter, describeError, KvoLogger } from "@/core/log";
import type { ActionContext } from "@/core/store";
import { API_URLS, coursesActions as actions } from "../../constants";

/** Reports that the learner attends a live class. The class goes on even if the request fails. */
export async function noteAttendance(
  context: ActionContext,
  lessonId: number,
  userId?: number | string,
): Promise<void> {
  const { dispatch, getState, httpApi } = context;
  const { learnerSession } = getState();
  const body = { lesson_id: lessonId, user_id: userId };
  const answer = await httpApi.post(API_URLS.LIVE_CLASS_ATTENDANCE_URL, body).catch(() => undefined);
  // The session object read before the request is compared by identity with the current one. If
  // the session changed while the request was pending, the answer belongs to the earlier session
  // and must not reach the store.
  if (!answer || getState().learnerSession !== learnerSession) return;
  try {
    dispatch({ type: actions.SET_LIVE_LESSON_ATTENDANCE, response: answer.response });
  } catch (error) {
    crashReporter.notify(error);
  }
}

/**
 * After a failed request, the catch handler passes the error to `onFailure` and yields undefined,
 * so the method ends before `onSuccess`. The promise itself doesn't tell the caller which of the
 * two happened.
 */
export async function registerForMeeting(
  { httpApi }: ActionContext,
  lessonId: number,
  onSuccess?: (answer: unknown) => void,
  onFailure?: (error: RequestFailure) => void,
): Promise<void> {
  const body = { school_id: getCustomerConfig().SCHOOL_ID, device_type: OS, lesson_id: lessonId };
  const answer = await httpApi.post(API_URLS.REGISTER_ZOOM, body).catch(({ error }: ApiError) => {
    onFailure?.(error);
  });
  if (!answer) return;
  // An exception from the caller's callback is logged and reported, but doesn't lead to
  // `onFailure`, because the registration itself went through.
  try {
    onSuccess?.(answer.response);
  } catch (error) {
    KvoLogger.error("courses", "registerForMeeting", describeError(error));
    crashReporter.notify(error);
  }
}

/**
 * Fetches the current state of a live class. The timestamp makes each URL unique, so that no earlier response
 * is reused.
 */
export const fetchLiveLesson = (context: ActionContext, lessonId: number): Promise<void> => {
  const query = { lesson_id: lessonId, currentLiveId: Date.now() };
  // The timestamp is taken from `query`, because a second `Date.now()` could differ from the one
  // sent in the parameters.
  const url = `${API_URLS.LIVE_URL}?lesson_id=${lessonId}&currentLiveId=${query.currentLiveId}`;
  return run(context, {
    start: { type: actions.GET_LIVE_LESSON_DETAILS },
    key: lessonId,
    request: () => context.httpApi.get(url, { device_type: OS, ...query }),
    succeed: (response) => ({ type: actions.GET_LIVE_LESSON_DETAILS_SUCCESS, response }),
    fail: (error) => ({ type: actions.GET_LIVE_LESSON_DETAILS_FAILED, error }),
  });
};
