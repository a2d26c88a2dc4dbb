import { network_actions } from "@/core/constants";
import { type Action, type Bundle, createSelector } from "@/core/store";
import { courseCompletionActions as actions } from "../constants";
import { UNSENT, unsentCompletions } from "./unsentCompletions";

declare global {
  interface StoreStates {
    unsentCompletions: { isDue: boolean };
  }
  interface StoreActions {
    doSendUnsentCompletions(): Promise<void>;
  }
}

/** Due once at each start, and whenever the network comes back. */
const initial = { isDue: true };

function reducer(state = initial, { type }: Action) {
  if (type === network_actions.ONLINE) return initial;
  return type === actions.SEND_UNSENT_COMPLETIONS ? { isDue: false } : state;
}

/** Tells the school which lessons were finished without a network. */
export const unsentCompletionsBundle: Bundle = {
  name: "unsentCompletions",
  getReducer: () => reducer,
  learnerState: { members: ["isDue"], stored: [UNSENT] },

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
    (state) => state.unsentCompletions.isDue,
    "selectIsOnline",
    "selectSharedIsUserLoggedIn",
    (isDue, isOnline, isLoggedIn) =>
      isDue && isOnline && isLoggedIn ? { actionCreator: "doSendUnsentCompletions" } : undefined,
  ),
};
