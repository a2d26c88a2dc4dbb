import type { RequestFailure } from "@/core/app-state";
import type { FetchStatus } from "@/core/constants";
import type { Bundle } from "@/core/store";
import type { BatchesData } from "../batches/models";
import { batchReactors } from "../batches/reactors";
import { BatchesInitialData, reducer } from "../batches/reducer";
import { batchRequests } from "../batches/requests";

type Query = Readonly<Record<string, unknown>>;

declare global {
  interface StoreStates {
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
    selectAchievementsFetchStatus: FetchStatus;
    selectLearnerAchievementsData: BatchesData["learnerAchievements"];
    selectLastSyncDate: BatchesData["lastSyncDate"];
    /** The name in links of the batch in view; empty for none. */
    selectCurrentBatchSeo: string;
  }
  interface StoreActions {
    doFetchBatchDashboardData(seoTitle: string, isSignedIn: boolean): Promise<void>;
    doFetchBatchSchedule(seoTitle: string, isSignedIn: boolean, params?: Query): Promise<void>;
    doFetchBatchMembers(batchId: number, params?: Query): Promise<void>;
    doFetchBatchLeaderboard(batchId: number, params?: Query): Promise<void>;
    doUpdateLastSyncDate(batchId: number, lastAccessTime: string | number): Promise<void>;
    doFetchBatchLearnerAchievements(seoTitle: string): Promise<void>;
  }
}

/** All but which batch is in view: whoever signs in there looks at the same one. */
const ofLearner = Object.keys(BatchesInitialData).filter((member) => member !== "currentBatchSeo");

/** Batches: groups that learn by a common schedule. */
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
  selectCurrentBatchSeo: (state) => state.batchesBundle.currentBatchSeo,
  ...batchRequests,
  ...batchReactors,
};
