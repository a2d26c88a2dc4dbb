import { USER_SIGNED_IN_VERIFY_PERIOD_PERSIST_KEY } from "@/core/constants";
import { persist } from "@/core/storage";
import { LAST_USER_DETAILS_PERSIST_KEY } from "../constants";

const VERSION = 1;

/**
 * Whether `userId` is the id of the learner who was signed in last. In this case, the data that the app has stored for
 * this learner can be used again.
 */
export async function getIsPreviousUserIdAndCurrentUserIdAreSame(userId: unknown): Promise<boolean> {
  const last = await persist.getValue<{ value?: unknown }>(LAST_USER_DETAILS_PERSIST_KEY, VERSION, 0);
  return Boolean(last?.value) && last?.value === userId;
}

/** Stores the learner's id. It is kept after a sign-out, so that it can be compared at the next sign-in. */
export function setCurrentUserIdToPersist(userId?: number): void {
  void persist.setValue(LAST_USER_DETAILS_PERSIST_KEY, { value: userId || 0 }, VERSION);
}

export function noteSignInTime(now: number): void {
  void persist.setValue(USER_SIGNED_IN_VERIFY_PERIOD_PERSIST_KEY, { lastSignedInTS: now }, 0);
}

/**
 * Stores where to send the learner after a single sign-on. This app never reads the stored value, but the
 * school's website does, which shares this code.
 */
export function setSsoData({ domain, redirectUrl }: { domain?: unknown; redirectUrl?: unknown }): void {
  void persist.setValue("sso:ssoData", { domain, redirectUrl }, VERSION);
}
