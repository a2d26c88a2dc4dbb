import type { AppStore } from "@/core/store";

/** The few members of other features' states on which every request depends. */
interface SessionStates {
  authenticationData?: {
    authToken?: string | null;
    studentId?: number | string | null;
    isUserAccessedFromNativeApp?: boolean;
  };
  userAndSchoolData?: { schoolConfigData?: { vl?: unknown } | null };
}

const statesOf = (store: AppStore) => store.getState() as unknown as SessionStates;

export interface Session {
  authToken: string | undefined;
  /** Empty for a visitor. */
  learnerId: string;
  isWebView: boolean;
  viewerLocation: unknown;
}

export function readSession(store: AppStore): Session {
  const { authenticationData, userAndSchoolData } = statesOf(store);
  const authToken = authenticationData?.authToken || undefined;
  return {
    authToken,
    learnerId: String(authenticationData?.studentId || ""),
    isWebView: Boolean(authToken && authenticationData?.isUserAccessedFromNativeApp),
    viewerLocation: userAndSchoolData?.schoolConfigData?.vl,
  };
}
