import { fetchStatus } from "@/core/constants";
import { userLoginStatus } from "@/core/identity";
import type { AppStore } from "@/core/store";

/** The conditions that decide which screen the learner has to see first, such as the sign-in. */
export interface Facts {
  isLoggedIn?: boolean;
  isLocked?: boolean;
  isProfilePending?: boolean;
  isSegmentPending?: boolean;
  segment?: number;
  /** The limits of the supported versions. Undefined if they are unknown. */
  versions?: [lowest: number, highest: number];
}

/**
 * A mocked store with selectors that read `facts` at each call. Selectors that are defined neither here nor in `more`
 * return null.
 */
export function learnerStore(facts: Facts, more: Record<string, unknown> = {}): AppStore {
  const known: Record<string, unknown> = {
    subscribe: () => () => undefined,
    selectSharedIsUserLoggedIn: () => Boolean(facts.isLoggedIn),
    selectUserLoginStatus: () =>
      facts.isLoggedIn ? userLoginStatus.LOGGED_IN_VERIFIED : userLoginStatus.NOT_LOGGED_IN,
    selectSignedInLearner: () => ({}),
    selectSharedUserId: () => (facts.isLoggedIn ? 101 : 0),
    selectSharedIsSchoolLocked: () => Boolean(facts.isLocked),
    selectSharedIsProfileBuildPending: () => Boolean(facts.isProfilePending),
    selectSegmentSelectionPending: () => Boolean(facts.isSegmentPending),
    selectUserSegmentId: () => facts.segment ?? null,
    selectAppConfigData: () => ({
      fetchStatus: facts.versions ? fetchStatus.SUCCESS : fetchStatus.IN_PROGRESS,
      appVersionConfig: {
        minAndroidVersion: facts.versions?.[0],
        maxAndroidVersion: facts.versions?.[1],
      },
    }),
    ...more,
  };
  return new Proxy(known, { get: (own, name: string) => own[name] ?? (() => null) }) as unknown as AppStore;
}
