import { type AuthData, learnerOf, userLoginStatus } from "@/core/identity";
import { type Action, appTimeBundle, type Bundle, composeStore } from "@/core/store";
import { appConfigBundle } from "../appConfigBundle";
import { ratingBundle } from "../ratingBundle";
import { sessionBundle } from "../sessionBundle";
import { sharedInfoBundle } from "../sharedInfoBundle";
import { userActivityData } from "../userActivityBundle";
import type { UserAndSchoolInitialData } from "../userAndSchool";
import { userAndSchoolBundle } from "../userAndSchoolBundle";

/**
 * Values that the tested store bundles read from other features. After a test has changed a value, it has to
 * dispatch any action, so that the store bundles read the new value.
 */
export const atStart = {
  isGood: true,
  networkReturnedAt: 0,
  screen: "store" as string | null,
  params: {} as Record<string, unknown>,
  learner: { studentId: 0, userLoginStatus: userLoginStatus.NOT_LOGGED_IN } as Record<string, unknown>,
};
export type Facts = typeof atStart;

const neighbours = (facts: Facts) =>
  ({
    name: "authenticationData",
    getReducer: () => () => facts.learner,
    getLearner: (record: Partial<AuthData>) => learnerOf(record)?.studentId,
    selectCanInternetFetchApiData: () => facts.isGood,
    selectNetworkReturnedAt: () => facts.networkReturnedAt,
    selectNavigationCurrentScreen: () => facts.screen,
    selectNavigationParams: () => facts.params,
    selectUserSegmentId: () => 4,
  }) as unknown as Bundle;

/**
 * Creates a store with the tested store bundles and a fake server. `replies` maps the end of a URL to its
 * response; "down" simulates a missing response.
 */
export function openApp(replies: Record<string, unknown>, restored?: UserAndSchoolInitialData) {
  const facts = { ...atStart };
  const actions: Action[] = [];
  const sent: { url: string; body?: unknown }[] = [];
  const answer = async (url: string, body?: unknown) => {
    sent.push({ url, body });
    const known = Object.keys(replies).find((end) => url.endsWith(end));
    const response = known && (await replies[known]);
    if (!known || response === "down") throw { error: { errorCode: 600, errorMessage: "No network" } };
    return { response };
  };
  const platform = {
    name: "platform",
    getExtraArgs: () => ({ httpApi: { get: (url: string) => answer(url), post: answer } }),
    getMiddleware: () => () => (next: (action: Action) => unknown) => (action: Action) => {
      actions.push(action);
      return next(action);
    },
  } as unknown as Bundle;
  const store = composeStore([
    platform,
    neighbours(facts),
    userAndSchoolBundle(restored),
    appTimeBundle,
    sharedInfoBundle,
    appConfigBundle,
    ratingBundle,
    userActivityData,
    sessionBundle,
  ]);
  const countOf = (type: string) => actions.filter((action) => action.type === type).length;
  const requestsTo = (end: string) => sent.filter(({ url }) => url.endsWith(end)).length;
  return { store, facts, sent, replies, countOf, requestsTo };
}

export const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);
