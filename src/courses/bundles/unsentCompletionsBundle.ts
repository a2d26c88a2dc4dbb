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

/** Due once at each start, whenever the network comes back, and a while after the school could not take one. */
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

/** Sends the school which lessons were finished without a network. */
export const unsentCompletionsBundle: Bundle = {
  name: "unsentCompletions",
  getReducer: () => reducer,
  learnerState: { members: Object.keys(initial), stored: [UNSENT] },

  doSendUnsentCompletions:
    () =>
    async ({ dispatch, store }) => {
      dispatch({ type: actions.SEND_UNSENT_COMPLETIONS });
      for (const { lessonId, courseId } of unsentCompletions.all()) {
        // Whoever has signed in meanwhile has not finished it.
        if (unsentCompletions.has(lessonId)) await store.doMarkLessonAsComplete(lessonId, courseId, false);
      }
    },
  reactShouldSendUnsentCompletions: createSelector(
    (state: StoreStates) => state.unsentCompletions,
    "selectAppTime",
    "selectIsOnline",
    "selectSharedIsUserLoggedIn",
    // A clock that was set back counts as time that has passed.
    ({ isDue, triedAt }, now, isOnline, isLoggedIn) =>
      isDue && Math.abs(now - triedAt) >= RETRY && isOnline && isLoggedIn
        ? { actionCreator: "doSendUnsentCompletions" }
        : undefined,
  ),
};
