/*
 * Checks when a change of segment or sign-in state resets the navigation. Each case puts a person
 * into a small store, renders a wrapped empty page, plays the remaining steps and counts the
 * resets.
 */
import { act, render } from "@testing-library/react-native";
import { type Action, type Bundle, composeStore, StoreProvider } from "@/core/store";
import { resetNavigationState } from "@/navigation";
import { withFreshStart } from "./withFreshStart";

// Replaces the real reset, so that its calls can be counted without a navigator.
jest.mock("@/navigation", () => ({ resetNavigationState: jest.fn() }));

declare global {
  interface StoreMessages {
    /** Who is using the app: the id of the segment, if there is one, and the progress of the sign-in. */
    "test/turned": { who: string };
  }
}

// Each list holds the starting state and the steps after it. The number is the segment id, so "3
// learner" is signed in with segment 3, and "visitor" has no segment.
test.each([
  ["a visitor without a segment signs in", false, ["visitor", "3 learner"]],
  ["this visitor also has to enter a code", false, ["visitor", "3 confirming", "3 learner"]],
  ["a visitor signs in with another segment", true, ["2 visitor", "3 learner"]],
  ["a visitor picks a segment", true, ["visitor", "3 visitor"]],
  ["a learner picks their first segment", true, ["learner", "3 learner"]],
  ["a learner without a segment signs out", true, ["learner", "visitor"]],
  ["a learner with a segment signs out", false, ["3 learner", "3 visitor"]],
])("if %s, the navigation is reset: %s", (_, isReset, [first, ...others]) => {
  const has = (status: string) => (state: { person: string }) => state.person.endsWith(status);
  const person = {
    name: "person",
    // The first entry is the default state, so it applies from the creation of the store.
    getReducer:
      () =>
      (who = first, action: Action) =>
        action.type === "test/turned" ? action.who : who,
    // "3 visitor" gives 3, while "visitor" gives NaN and therefore null.
    selectUserSegmentId: (state: { person: string }) => Number.parseInt(state.person, 10) || null,
    selectSharedIsUserLoggedIn: has("learner"),
    selectSharedIsUserVerificationPending: has("confirming"),
  } as unknown as Bundle;
  const store = composeStore([person]);
  const Page = withFreshStart(() => null);
  render(
    <StoreProvider store={store}>
      <Page />
    </StoreProvider>,
  );
  // Each step has its own act call, so that the effect of the page runs before the next step.
  for (const who of others) act(() => void store.dispatch({ type: "test/turned", who }));
  expect(resetNavigationState).toHaveBeenCalledTimes(isReset ? 1 : 0);
  // The cases share one mock, so its count has to be cleared.
  jest.clearAllMocks();
});
