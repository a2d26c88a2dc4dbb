import { USER_SIGNED_IN_VERIFY_PERIOD_PERSIST_KEY } from "@/core/constants";
import { persist } from "@/core/storage";
import { LAST_USER_DETAILS_PERSIST_KEY } from "../constants";

const VERSION = 1;

/** Whether this learner was also the one before. Their stored data then need no renewal. */
export async function getIsPreviousUserIdAndCurrentUserIdAreSame(userId: unknown): Promise<boolean> {
  const last = await persist.getValue<{ value?: unknown }>(LAST_USER_DETAILS_PERSIST_KEY, VERSION, 0);
  return Boolean(last?.value) && last?.value === userId;
}

/** The id outlives a sign-out, so that the next sign-in can be compared with it. */
export function setCurrentUserIdToPersist(userId?: number): void {
  void persist.setValue(LAST_USER_DETAILS_PERSIST_KEY, { value: userId || 0 }, VERSION);
}

export function noteSignInTime(now: number): void {
  void persist.setValue(USER_SIGNED_IN_VERIFY_PERIOD_PERSIST_KEY, { lastSignedInTS: now }, 0);
}

/** Where a single sign-on wants the learner back. Only the web classroom reads it. */
export function setSsoData({ domain, redirectUrl }: { domain?: unknown; redirectUrl?: unknown }): void {
  void persist.setValue("sso:ssoData", { domain, redirectUrl }, VERSION);
}
