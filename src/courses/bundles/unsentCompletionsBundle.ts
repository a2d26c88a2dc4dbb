import { network_actions } from "@/core/constants";
import { type Action, type Bare, type Bundle, createSelector } from "@/core/store";
import { courseCompletionActions as actions } from "../constants";
import { UNSENT, unsentCompletions } from "./unsentCompletions";

declare global {
  interface StoreStates {
    unsentCompletions: { isDue: boolean; triedAt: number };
  }
  interface StoreActions {
    doSendUnsentCompletions(): Promise<void>;
  }
  interface StoreMessages {
    [actions.SEND_UNSENT_COMPLETIONS]: Bare;
  }
}

/**
 * Unsent completions are sent when the app starts, when the network returns, and some time after a request has failed.
 */
const initial = { isDue: true, triedAt: 0 };
const RETRY = 60_000;

function reducer(state = initial, action: Action) {
  switch (action.type) {
    case network_actions.ONLINE:
      return initial;
    case actions.SEND_UNSENT_COMPLETIONS:
      return { ...state, isDue: false };
    case actions.MARK_LESSON_AS_COMPLETE_KEPT:
      return { isDue: true, triedAt: action.now };
    default:
      return state;
  }
}

export const unsentCompletionsBundle: Bundle = {
  name: "unsentCompletions",
  getReducer: () => reducer,
  learnerState: { members: Object.keys(initial), stored: [UNSENT] },

  doSendUnsentCompletions:
    () =>
    async ({ dispatch, store }) => {
      dispatch({ type: actions.SEND_UNSENT_COMPLETIONS });
      for (const { lessonId, courseId } of unsentCompletions.all()) {
        // If another learner has signed in meanwhile, the stored completion was deleted. It must not be sent in the
        // new learner's name.
        if (unsentCompletions.has(lessonId)) await store.doMarkLessonAsComplete(lessonId, courseId, false);
      }
    },
  reactShouldSendUnsentCompletions: createSelector(
    (state: StoreStates) => state.unsentCompletions,
    "selectAppTime",
    "selectIsOnline",
    "selectSharedIsUserLoggedIn",
    // If the phone's clock was set back, the difference is negative. `Math.abs` allows a retry in this case, too.
    ({ isDue, triedAt }, now, isOnline, isLoggedIn) =>
      isDue && Math.abs(now - triedAt) >= RETRY && isOnline && isLoggedIn
        ? { actionCreator: "doSendUnsentCompletions" }
        : undefined,
  ),
};
