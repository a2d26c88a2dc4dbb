/*
 * Keeps the state of the batch screens through a visit. Navigation to a batch screen resets
 * everything, a request marks the state as in progress and notes its screen, and a response is
 * stored only if that screen still waits for it. The setters from `./answers` convert the
 * responses on the way in. Achievements follow the same cycle with a status of their own, because
 * they load next to the screen's main data.
 */
import { fetchStatus, notifications, navigatorScreens as screens } from "@/core/constants";
import type { Action } from "@/core/store";
import { batchApiActions as actions, BatchState } from "@/courses";
import {
  setBatchDashboardData,
  setBatchEventsData,
  setBatchLeaderboardData,
  setBatchLearnerAchievements,
  setBatchMembersData,
} from "./answers";
import type { BatchesData } from "./models";

const { IDLE, IN_PROGRESS, SUCCESS, FAILED } = fetchStatus;

/**
 * This is both the state at startup and the one restored on each navigation to a batch screen.
 * Both statuses must be IDLE here, since the reactors send requests only from that status.
 */
export const BatchesInitialData: BatchesData = {
  batchDashboardData: {
    dashboardStats: {
      liveClassesAttended: 0,
      totalLiveClasses: 0,
      liveClassesAttendedPercentage: 0,
      lessonsCompleted: 0,
      totalLessons: 0,
      lessonsCompletedPercentage: 0,
      completionPercentage: 0,
    },
    missedLessonsList: [],
    events: [],
  },
  batchScheduleData: {},
  fetchStatus: IDLE,
  batchAPIState: BatchState.INITIAL,
  error: { errorCode: 0, errorMessage: "" },
  currentBatchSeo: "",
  batchMembersData: { members: [], summary: {} },
  batchLeaderboardData: {
    overallLeaderboard: [],
    weeklyLeaderboard: [],
    userOverallRank: null,
    userWeeklyRank: null,
  },
  achievementsFetchStatus: IDLE,
  learnerAchievements: {
    dailyStreaks: [],
    weeklyStreakCount: 0,
    currentStreak: 0,
    longestStreak: 0,
    xpScore: 0,
  },
};

/**
 * Opening one of these screens resets the batch state, and the achievements are requested on these
 * screens only. A new batch screen that fetches data has to be added here, or its status won't
 * return to IDLE between visits.
 */
export const batchScreens: string[] = [
  screens.BATCH_DASHBOARD,
  screens.BATCH_SCHEDULE,
  screens.BATCH_MEMBERS,
  screens.BATCH_LEADERBOARD,
  screens.BATCH_CONTENT,
];

/**
 * The request that updates the last sync date has no entry, so it leaves `batchAPIState` as it
 * was.
 */
const started: Partial<Record<string, BatchesData["batchAPIState"]>> = {
  [actions.BATCH_DASHBOARD_API_REQUEST]: BatchState.DASHBOARD,
  [actions.BATCH_SCHEDULE_API_REQUEST]: BatchState.SCHEDULE,
  [actions.BATCH_MEMBERS_API_REQUEST]: BatchState.MEMBERS,
  [actions.BATCH_LEADERBOARD_API_REQUEST]: BatchState.LEADERBOARD,
};

/** The screen to which each response belongs. Responses without an entry are accepted on every screen. */
const ended: Partial<Record<string, BatchesData["batchAPIState"]>> = {
  [actions.BATCH_DASHBOARD_API_SUCCESS]: BatchState.DASHBOARD,
  [actions.BATCH_DASHBOARD_API_FAILED]: BatchState.DASHBOARD,
  [actions.BATCH_SCHEDULE_API_SUCCESS]: BatchState.SCHEDULE,
  [actions.BATCH_SCHEDULE_API_FAILED]: BatchState.SCHEDULE,
  [actions.BATCH_MEMBERS_API_SUCCESS]: BatchState.MEMBERS,
  [actions.BATCH_MEMBERS_API_FAILED]: BatchState.MEMBERS,
  [actions.BATCH_LEADERBOARD_API_SUCCESS]: BatchState.LEADERBOARD,
  [actions.BATCH_LEADERBOARD_API_FAILED]: BatchState.LEADERBOARD,
};

/** Returns the part of the state that changes when a request succeeds or fails. */
function broughtBy(action: Action): Partial<BatchesData> | undefined {
  // Other action types fall through and give undefined, which tells the reducer to keep its state.
  switch (action.type) {
    case actions.BATCH_DASHBOARD_API_SUCCESS:
      return { batchDashboardData: setBatchDashboardData(action.response) };
    case actions.BATCH_SCHEDULE_API_SUCCESS: {
      const { events, completed_event_magnets, summary, lesson_status } = action.response;
      return {
        batchScheduleData: setBatchEventsData(events, completed_event_magnets, summary, lesson_status),
      };
    }
    case actions.BATCH_MEMBERS_API_SUCCESS:
      return { batchMembersData: setBatchMembersData(action.response) };
    case actions.BATCH_LEADERBOARD_API_SUCCESS:
      return { batchLeaderboardData: setBatchLeaderboardData(action.response) };
    case actions.UPDATE_LAST_SYNC_DATE_SUCCESS:
      return { lastSyncDate: action.response.last_access_time };
    case actions.BATCH_DASHBOARD_API_FAILED:
    case actions.BATCH_SCHEDULE_API_FAILED:
    case actions.BATCH_MEMBERS_API_FAILED:
    case actions.BATCH_LEADERBOARD_API_FAILED:
    case actions.UPDATE_LAST_SYNC_DATE_FAILED:
      // Contains its own `fetchStatus`, which replaces the SUCCESS that the reducer sets first.
      // The data loaded earlier is kept.
      return { fetchStatus: FAILED, error: action.error };
  }
}

type OfAchievements = Action<
  | typeof actions.LEARNER_ACHIEVEMENTS_API_REQUEST
  | typeof actions.LEARNER_ACHIEVEMENTS_API_SUCCESS
  | typeof actions.LEARNER_ACHIEVEMENTS_API_FAILED
>;

/**
 * Compares only the achievements' own status, as there is no screen to match: a reset puts it back
 * to IDLE, and a response that arrives then is dropped.
 */
function reduceAchievements(state: BatchesData, action: OfAchievements): BatchesData {
  if (action.type === actions.LEARNER_ACHIEVEMENTS_API_REQUEST)
    return { ...state, achievementsFetchStatus: IN_PROGRESS };
  // If the learner has opened another batch screen since the request was sent, the response is ignored.
  if (state.achievementsFetchStatus !== IN_PROGRESS) return state;
  if (action.type === actions.LEARNER_ACHIEVEMENTS_API_FAILED)
    return { ...state, achievementsFetchStatus: FAILED, error: action.error };
  const learnerAchievements = setBatchLearnerAchievements(action.response);
  return { ...state, achievementsFetchStatus: SUCCESS, learnerAchievements };
}

export function reducer(state: BatchesData = BatchesInitialData, action: Action): BatchesData {
  switch (action.type) {
    case notifications.NAVIGATION_CHANGED:
      // Data of the previous screen is dropped even if the batch stays the same. Without
      // `productSeo` the title becomes empty, which holds back the requests that need it. Other
      // screens leave the state untouched, so it survives a detour.
      return batchScreens.includes(action.currentScreen)
        ? { ...BatchesInitialData, currentBatchSeo: String(action.params.productSeo || "") }
        : state;
    case actions.BATCH_DASHBOARD_API_REQUEST:
    case actions.BATCH_SCHEDULE_API_REQUEST:
    case actions.BATCH_MEMBERS_API_REQUEST:
    case actions.BATCH_LEADERBOARD_API_REQUEST:
    case actions.UPDATE_LAST_SYNC_DATE_REQUEST:
      // Old data stays in place while the new request runs.
      return {
        ...state,
        fetchStatus: IN_PROGRESS,
        batchAPIState: started[action.type] ?? state.batchAPIState,
      };
    case actions.LEARNER_ACHIEVEMENTS_API_REQUEST:
    case actions.LEARNER_ACHIEVEMENTS_API_SUCCESS:
    case actions.LEARNER_ACHIEVEMENTS_API_FAILED:
      return reduceAchievements(state, action);
    default: {
      // Responses to requests from a previous batch screen are ignored.
      const isAwaited =
        state.fetchStatus === IN_PROGRESS &&
        (ended[action.type] ?? state.batchAPIState) === state.batchAPIState;
      // Suppose the dashboard was requested and the learner then opened the schedule.
      // `batchAPIState` is now SCHEDULE, but `ended` gives DASHBOARD for the late response, so it
      // is dropped. An action without an entry is compared with the current value itself and
      // passes, and `broughtBy` then sorts out unrelated ones.
      const brought = isAwaited && broughtBy(action);
      // The order matters: `brought` comes last so that a failure can override SUCCESS. Returning
      // the same object otherwise signals that nothing changed.
      return brought ? { ...state, fetchStatus: SUCCESS, ...brought } : state;
    }
  }
}
