/*
 * Builds the server requests for batches as action creators. Each hands `run` a start action, the
 * request itself and the actions for success and failure, which the reducer turns into state. The
 * reactors supply the arguments, except for the last sync date, which they don't request.
 * Responses are passed on in the server's format, because the reducer does the conversion.
 */
import { run } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import type { Bundle } from "@/core/store";
import { API_URLS, batchApiActions as actions } from "@/courses";

/**
 * A function and not a constant, so the configuration is read for each request and not while the
 * module loads.
 */
const ofSchool = () => ({ school_id: getCustomerConfig().SCHOOL_ID });

type Creators =
  | ("doFetchBatchDashboardData" | "doFetchBatchSchedule" | "doFetchBatchMembers")
  | ("doFetchBatchLeaderboard" | "doUpdateLastSyncDate" | "doFetchBatchLearnerAchievements");

export const batchRequests: Pick<Bundle, Creators> = {
  doFetchBatchDashboardData: (seo_title, isSignedIn) => (context) => {
    // Visitors and signed-in learners use different addresses. The address is also part of the
    // key, so the two requests have different keys for the same batch.
    const url = isSignedIn ? API_URLS.BATCH_DASHBOARD : API_URLS.BATCH_VISITOR_DASHBOARD;
    return run(context, {
      start: { type: actions.BATCH_DASHBOARD_API_REQUEST },
      key: [url, seo_title],
      request: () => context.httpApi.get(url, { ...ofSchool(), seo_title }),
      succeed: (response) => ({ type: actions.BATCH_DASHBOARD_API_SUCCESS, response }),
      fail: (error) => ({ type: actions.BATCH_DASHBOARD_API_FAILED, error }),
    });
  },
  doFetchBatchSchedule:
    (seo_title, isSignedIn, params = {}) =>
    (context) => {
      // As with the dashboard, the sign-in state selects the address.
      const url = isSignedIn ? API_URLS.BATCH_SCHEDULE : API_URLS.BATCH_VISITOR_SCHEDULE;
      // The parameters enter the key as text, so two separate objects with the same content in the
      // same order give equal keys.
      return run(context, {
        start: { type: actions.BATCH_SCHEDULE_API_REQUEST },
        key: [url, seo_title, JSON.stringify(params)],
        // `params` is spread last, so a field in it would win over one of the same name before it.
        request: () => context.httpApi.get(url, { ...ofSchool(), seo_title, ...params }),
        succeed: (response) => ({ type: actions.BATCH_SCHEDULE_API_SUCCESS, response }),
        fail: (error) => ({ type: actions.BATCH_SCHEDULE_API_FAILED, error }),
      });
    },
  doFetchBatchMembers: (batch_id, params) => (context) =>
    run(context, {
      start: { type: actions.BATCH_MEMBERS_API_REQUEST },
      key: [batch_id, JSON.stringify(params)],
      // The id is sent twice, in the path and as a parameter.
      request: () =>
        context.httpApi.get(`${API_URLS.BATCH_MEMBERS}/${batch_id}/members`, {
          ...ofSchool(),
          batch_id,
          ...params,
        }),
      succeed: (response) => ({ type: actions.BATCH_MEMBERS_API_SUCCESS, response }),
      fail: (error) => ({ type: actions.BATCH_MEMBERS_API_FAILED, error }),
    }),
  doFetchBatchLeaderboard: (batch_id, params) => (context) =>
    run(context, {
      start: { type: actions.BATCH_LEADERBOARD_API_REQUEST },
      key: [batch_id, JSON.stringify(params)],
      // Unlike the members request, the path is fixed here, and the batch is named by the
      // parameter alone.
      request: () => context.httpApi.get(API_URLS.BATCH_LEADERBOARD, { batch_id, ...ofSchool(), ...params }),
      succeed: (response) => ({ type: actions.BATCH_LEADERBOARD_API_SUCCESS, response }),
      fail: (error) => ({ type: actions.BATCH_LEADERBOARD_API_FAILED, error }),
    }),
  // Shares the main fetch status with the screens' requests, and sends neither a key nor the
  // school's id.
  doUpdateLastSyncDate: (batch_id, last_access_time) => (context) =>
    run(context, {
      start: { type: actions.UPDATE_LAST_SYNC_DATE_REQUEST },
      request: () => context.httpApi.patch(API_URLS.UPDATE_LAST_SYNC_DATE, { batch_id, last_access_time }),
      succeed: (response) => ({ type: actions.UPDATE_LAST_SYNC_DATE_SUCCESS, response }),
      fail: (error) => ({ type: actions.UPDATE_LAST_SYNC_DATE_FAILED, error }),
    }),
  // Takes the batch's title, not its id, and uses PATCH although the response brings data to show.
  doFetchBatchLearnerAchievements: (seo_title) => (context) =>
    run(context, {
      start: { type: actions.LEARNER_ACHIEVEMENTS_API_REQUEST },
      key: seo_title,
      request: () => context.httpApi.patch(API_URLS.BATCH_LEARNER_ACHIEVEMENTS, { ...ofSchool(), seo_title }),
      succeed: (response) => ({ type: actions.LEARNER_ACHIEVEMENTS_API_SUCCESS, response }),
      fail: (error) => ({ type: actions.LEARNER_ACHIEVEMENTS_API_FAILED, error }),
    }),
};
