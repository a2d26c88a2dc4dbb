import type { NewsfeedPost } from "@/catalog";
import { type FetchStatus, fetchStatus, hallOfFameBundleStates, type ValueOf } from "@/core/constants";
import { type Bundle, stateBundle } from "@/core/store";

type Step = ValueOf<typeof hallOfFameBundleStates>;

interface HallOfFame {
  /** Each stands for a learner: the title is the name, the picture the photo. */
  hallOfFamePosts: NewsfeedPost[];
  hallOfFameBundleState: Step;
  fetchStatus: FetchStatus;
  widgetParams: { postTypeId?: number };
}

declare global {
  interface StoreStates {
    hallOfFameBundle: HallOfFame;
  }
  interface StoreSelectors {
    selectHallOfFamePosts: NewsfeedPost[];
    selectHallOfFameState: Step;
    selectHallOfFameFetchStatus: FetchStatus;
    /** The kind of post that the widget shows. */
    selectHallOfFamePostId: number | undefined;
  }
}

const initial: HallOfFame = {
  hallOfFamePosts: [],
  hallOfFameBundleState: hallOfFameBundleStates.INITIAL,
  fetchStatus: fetchStatus.SUCCESS,
  widgetParams: {},
};

/** The school's hall of fame. */
export const hallOfFameBundle: Bundle = {
  ...stateBundle("hallOfFameBundle", initial),
  selectHallOfFamePosts: (state) => state.hallOfFameBundle.hallOfFamePosts,
  selectHallOfFameState: (state) => state.hallOfFameBundle.hallOfFameBundleState,
  selectHallOfFameFetchStatus: (state) => state.hallOfFameBundle.fetchStatus,
  selectHallOfFamePostId: (state) => state.hallOfFameBundle.widgetParams.postTypeId,
};
