/*
 * Declares the state, selectors, action creators and messages of the batch pages and assembles
 * them into one bundle. The logic is imported: the requests send the messages, the reducer turns
 * them into state, and the reactors are mixed in next to them. What is decided here is which part
 * of the state belongs to the learner. That list is derived from the keys of the initial data, so
 * a new member with an initial value is reset without further work, while one that has no initial
 * value must be named in learnerState, next to lastSyncDate.
 */
import type { Failed, RequestFailure } from "@/core/app-state";
import type { FetchStatus } from "@/core/constants";
import type { Bare, Bundle } from "@/core/store";
import type { batchApiActions as actions } from "@/courses";
import type {
  AchievementsAnswer,
  DashboardAnswer,
  LeaderboardAnswer,
  MembersAnswer,
  ScheduleAnswer,
} from "../batches/answers";
import type { BatchesData } from "../batches/models";
import { batchReactors } from "../batches/reactors";
import { BatchesInitialData, reducer } from "../batches/reducer";
import { batchRequests } from "../batches/requests";

/**
 * Additional query parameters of a request. The values are unknown and the record is read-only, so
 * code that receives one can pass it on but not change it through this type.
 */
type Query = Readonly<Record<string, unknown>>;

declare global {
  interface StoreStates {
    /**
     * The key must stay equal to the member that the selectors below read, `state.batchesBundle`.
     */
    batchesBundle: BatchesData;
  }
  interface StoreSelectors {
    selectBatchFetchStatus: FetchStatus;
    selectBatchAPIState: BatchesData["batchAPIState"];
    selectBatchFetchError: RequestFailure;
    selectBatchDashboardData: BatchesData["batchDashboardData"];
    selectBatchScheduleData: BatchesData["batchScheduleData"];
    selectBatchMembersData: BatchesData["batchMembersData"];
    selectBatchLeaderboardData: BatchesData["batchLeaderboardData"];
    /**
     * Achievements have a fetch status of their own, apart from selectBatchFetchStatus, so a page
     * has to check the one that belongs to the data it shows.
     */
    selectAchievementsFetchStatus: FetchStatus;
    selectLearnerAchievementsData: BatchesData["learnerAchievements"];
    selectLastSyncDate: BatchesData["lastSyncDate"];
    /** Identifies the current batch in URLs. Empty if no batch is open. */
    selectCurrentBatchSeo: string;
  }
  interface StoreActions {
    /**
     * A batch is identified in two ways: the dashboard, the schedule and the achievements take its
     * seoTitle, whereas members, leaderboard and sync date take the numeric id. The two aren't
     * interchangeable.
     */
    doFetchBatchDashboardData(seoTitle: string, isSignedIn: boolean): Promise<void>;
    doFetchBatchSchedule(seoTitle: string, isSignedIn: boolean, params?: Query): Promise<void>;
    doFetchBatchMembers(batchId: number, params?: Query): Promise<void>;
    doFetchBatchLeaderboard(batchId: number, params?: Query): Promise<void>;
    doUpdateLastSyncDate(batchId: number, lastAccessTime: string | number): Promise<void>;
    doFetchBatchLearnerAchievements(seoTitle: string): Promise<void>;
  }
  // The constants serve only as computed keys of a type here, which is why a type-only import of
  // them is enough. Each request has three messages: one for its start, one with the response and
  // one with the failure.
  interface StoreMessages {
    [actions.BATCH_DASHBOARD_API_REQUEST]: Bare;
    [actions.BATCH_DASHBOARD_API_SUCCESS]: { response: DashboardAnswer };
    [actions.BATCH_DASHBOARD_API_FAILED]: Failed;
    [actions.BATCH_SCHEDULE_API_REQUEST]: Bare;
    [actions.BATCH_SCHEDULE_API_SUCCESS]: { response: ScheduleAnswer };
    [actions.BATCH_SCHEDULE_API_FAILED]: Failed;
    [actions.BATCH_MEMBERS_API_REQUEST]: Bare;
    [actions.BATCH_MEMBERS_API_SUCCESS]: { response: MembersAnswer };
    [actions.BATCH_MEMBERS_API_FAILED]: Failed;
    [actions.BATCH_LEADERBOARD_API_REQUEST]: Bare;
    [actions.BATCH_LEADERBOARD_API_SUCCESS]: { response: LeaderboardAnswer };
    [actions.BATCH_LEADERBOARD_API_FAILED]: Failed;
    [actions.UPDATE_LAST_SYNC_DATE_REQUEST]: Bare;
    /**
     * The time is optional in the response, so code that handles this message has to cope with its
     * absence.
     */
    [actions.UPDATE_LAST_SYNC_DATE_SUCCESS]: { response: { last_access_time?: BatchesData["lastSyncDate"] } };
    [actions.UPDATE_LAST_SYNC_DATE_FAILED]: Failed;
    [actions.LEARNER_ACHIEVEMENTS_API_REQUEST]: Bare;
    [actions.LEARNER_ACHIEVEMENTS_API_SUCCESS]: { response: AchievementsAnswer };
    [actions.LEARNER_ACHIEVEMENTS_API_FAILED]: Failed;
  }
}

/**
 * The members of the state that are reset when another learner signs in. The current batch is kept, because its page
 * stays open.
 */
const ofLearner = Object.keys(BatchesInitialData).filter((member) => member !== "currentBatchSeo");

/** Batches are groups of learners with a common schedule. */
export const batchesBundle: Bundle = {
  name: "batchesBundle",
  getReducer: () => reducer,
  learnerState: { members: [...ofLearner, "lastSyncDate"], stored: [] },
  selectBatchFetchStatus: (state) => state.batchesBundle.fetchStatus,
  selectBatchAPIState: (state) => state.batchesBundle.batchAPIState,
  selectBatchFetchError: (state) => state.batchesBundle.error,
  selectBatchDashboardData: (state) => state.batchesBundle.batchDashboardData,
  selectBatchScheduleData: (state) => state.batchesBundle.batchScheduleData,
  selectBatchMembersData: (state) => state.batchesBundle.batchMembersData,
  selectBatchLeaderboardData: (state) => state.batchesBundle.batchLeaderboardData,
  selectAchievementsFetchStatus: (state) => state.batchesBundle.achievementsFetchStatus,
  selectLearnerAchievementsData: (state) => state.batchesBundle.learnerAchievements,
  selectLastSyncDate: (state) => state.batchesBundle.lastSyncDate,
  // The requests and reactors are spread in after this last selector. A key in them that equals an
  // earlier one would replace it without an error, so names must be unique across the three
  // sources.
  selectCurrentBatchSeo: (state) => state.batchesBundle.currentBatchSeo,
  ...batchRequests,
  ...batchReactors,
};
