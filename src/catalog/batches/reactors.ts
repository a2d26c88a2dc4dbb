/*
 * Decides from selected state when a batch screen needs data, and names the action creator to call
 * with its arguments. A selector gives undefined unless its screen is open, its batch is known and
 * its status is IDLE. The request's start action moves the status off IDLE, which prevents a
 * second request; opening a batch screen resets it. Dashboard, schedule, members and leaderboard
 * share one status, as each waits for a different screen. Achievements have their own, so they can
 * load at the same time. Route parameters are decoded by `getQueryParams` before they are
 * converted for the server.
 */
import { fetchStatus, navigatorScreens as screens } from "@/core/constants";
import { type Bundle, createSelector } from "@/core/store";
import { getMembersRefetchParams, getQueryParams, getScheduleParams } from "./queryParams";
import { batchScreens } from "./reducer";

/**
 * Reactors wait for IDLE and not just for "no request in progress". Otherwise a request that ended
 * as FAILED would qualify again at once and repeat for as long as the server fails.
 */
const { IDLE } = fetchStatus;

/** A batch is a group of learners. Each of its screens fetches its own data once per visit. */
export const batchReactors = {
  reactShouldFetchBatchDashboardData: createSelector(
    "selectCurrentBatchSeo",
    "selectNavigationCurrentScreen",
    "selectBatchFetchStatus",
    "selectSharedIsUserLoggedIn",
    (title, screen, status, isSignedIn) =>
      title && screen === screens.BATCH_DASHBOARD && status === IDLE
        ? { actionCreator: "doFetchBatchDashboardData", args: [title, isSignedIn] }
        : undefined,
  ),
  reactShouldFetchBatchSchedule: createSelector(
    "selectNavigationCurrentScreen",
    "selectBatchFetchStatus",
    "selectCurrentBatchSeo",
    "selectSharedIsUserLoggedIn",
    "selectNavigationParams",
    (screen, status, title, isSignedIn, params) =>
      title && screen === screens.BATCH_SCHEDULE && status === IDLE
        ? {
            actionCreator: "doFetchBatchSchedule",
            args: [title, isSignedIn, getScheduleParams(getQueryParams(params))],
          }
        : undefined,
  ),
  reactShouldFetchBatchMembers: createSelector(
    "selectBatchFetchStatus",
    "selectCurrentBundleId",
    "selectNavigationCurrentScreen",
    "selectNavigationParams",
    (status, id, screen, params) =>
      id && screen === screens.BATCH_MEMBERS && status === IDLE
        ? {
            actionCreator: "doFetchBatchMembers",
            args: [id, getMembersRefetchParams(getQueryParams(params))],
          }
        : undefined,
  ),
  reactShouldFetchBatchLearnerAchievements: createSelector(
    "selectCurrentBatchSeo",
    "selectNavigationCurrentScreen",
    "selectIsLearnerAchievementsEnabled",
    "selectAchievementsFetchStatus",
    "selectSharedIsUserLoggedIn",
    (title, screen, isEnabled, status, isSignedIn) =>
      isSignedIn && isEnabled && title && batchScreens.includes(screen ?? "") && status === IDLE
        ? { actionCreator: "doFetchBatchLearnerAchievements", args: [title] }
        : undefined,
  ),
  reactShouldFetchBatchLeaderboard: createSelector(
    "selectBatchFetchStatus",
    "selectCurrentBundleId",
    "selectNavigationCurrentScreen",
    "selectNavigationParams",
    (status, id, screen, params) =>
      id && screen === screens.BATCH_LEADERBOARD && status === IDLE
        ? {
            actionCreator: "doFetchBatchLeaderboard",
            args: [id, getMembersRefetchParams(getQueryParams(params))],
          }
        : undefined,
  ),
} satisfies Partial<Bundle>;
