import { learnerOf } from "@/core/identity";
import type { AppStore } from "@/core/store";

export interface Session {
  authToken: string | undefined;
  /** The learner's id. Empty for a visitor. */
  learnerId: string;
  isWebView: boolean;
  viewerLocation: unknown;
}

/** Reads the state that every request depends on. The store bundles with this state may still be missing. */
export function readSession(store: AppStore): Session {
  const { authenticationData, userAndSchoolData }: Partial<StoreStates> = store.getState();
  const learner = learnerOf(authenticationData);
  return {
    authToken: learner?.authToken || undefined,
    learnerId: String(learner?.studentId || ""),
    isWebView: Boolean(learner?.authToken && learner.isUserAccessedFromNativeApp),
    viewerLocation: userAndSchoolData?.schoolConfigData?.vl,
  };
}
