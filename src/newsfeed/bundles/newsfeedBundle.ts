import { getCustomerConfig } from "@/core/config";
import { type FetchStatus, fetchStatus, newsfeedPaths } from "@/core/constants";
import { type Bundle, stateBundle, takeNothing } from "@/core/store";
import type { NewsfeedBookmarks, NewsfeedLikes } from "../models";

interface NewsfeedData {
  newsfeedBookmarks: NewsfeedBookmarks;
  newsfeedLikes: NewsfeedLikes;
  currentNewsfeedCategoryId: number | null;
  newsfeedState: number;
  fetchStatus: FetchStatus;
}

declare global {
  interface StoreStates {
    newsfeedData: NewsfeedData;
  }
  interface StoreSelectors {
    selectNewsfeedBookmarks: NewsfeedBookmarks;
    selectNewsfeedLikes: NewsfeedLikes;
    selectCurrentNewsfeedCategoryId: number | null;
    /** The step that was last begun, and the state of its request. */
    selectNewsfeedState: number;
    selectNewsfeedNewFetchStatus: FetchStatus;
  }
  interface StoreActions {
    /** Both answer whether the server took the change. */
    doAddNewsfeedBookmark(postId: number, notes?: string): Promise<boolean>;
    doDeleteNewsfeedBookmark(bookmarkId: number, postId: number): Promise<boolean>;
    /** Takes the learner's vote in a question post. */
    doAnswerNewsfeedQuestion(postId: number, option: number): Promise<void>;
  }
}

const initial: NewsfeedData = {
  newsfeedBookmarks: { bookmarks: {}, bookmarkIds: [], summary: {} },
  newsfeedLikes: { likedIds: [], likedPosts: {} },
  currentNewsfeedCategoryId: 0,
  newsfeedState: 0,
  fetchStatus: fetchStatus.SUCCESS,
};

/** The school's newsfeed. */
export const newsfeedData: Bundle = {
  ...stateBundle("newsfeedData", initial),
  selectNewsfeedBookmarks: (state) => state.newsfeedData.newsfeedBookmarks,
  selectNewsfeedLikes: (state) => state.newsfeedData.newsfeedLikes,
  selectCurrentNewsfeedCategoryId: (state) => state.newsfeedData.currentNewsfeedCategoryId,
  selectNewsfeedState: (state) => state.newsfeedData.newsfeedState,
  selectNewsfeedNewFetchStatus: (state) => state.newsfeedData.fetchStatus,
  doAddNewsfeedBookmark: takeNothing,
  doDeleteNewsfeedBookmark: takeNothing,
  doAnswerNewsfeedQuestion:
    (postId, option) =>
    async ({ httpApi, dispatch }) => {
      const body = { answer_option: option, school_id: getCustomerConfig().SCHOOL_ID };
      try {
        const { response } = await httpApi.patch(`${newsfeedPaths.NEWSFEED_API}/${postId}`, body);
        dispatch({ type: "@newsfeed/answerNewsfeedQuestion", postId, option, data: response });
      } catch (error) {
        console.log("answer update failed ", error);
      }
    },
};
