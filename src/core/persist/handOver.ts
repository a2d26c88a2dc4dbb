import { notifications } from "@/core/constants";
import { keepAnswersOf } from "@/core/http";
import { isSignedIn, learnerOf } from "@/core/identity";
import { keysWithPrefix, moveValues, persist } from "@/core/storage";
import type { Bundle } from "@/core/store";
import { isRecord } from "@/core/utils";
import { findLearnerKeys } from "./learnerKeys";

const ASIDE = "setAside:";

/** Where nobody but this learner finds again what was theirs. */
const placeOf = (learnerId: number): string => `${ASIDE}${learnerId}:`;

function setAside(keys: readonly string[], learnerId: number): void {
  moveValues(keys, (key) => placeOf(learnerId) + key);
}

const removeAll = (keys: readonly string[]) => {
  for (const key of keys) void persist.removeKey(key);
};

/** What somebody has written and not sent yet. */
const isDraft = (key: string) => key.includes(":draft:");

/** A draft holds another one as its `draft`, which comes back once the first is sent. */
const putBehind = (newer: object, older: object): object => {
  const next = "draft" in newer && newer.draft;
  return { ...newer, draft: next ? putBehind(next, older) : older };
};

function bringBack(learnerId: number): void {
  const place = placeOf(learnerId);
  const keys = keysWithPrefix(place);
  const own = (key: string) => key.slice(place.length);
  for (const key of keys.filter((one) => isDraft(one))) {
    const [newer, older] = [own(key), key].map((one) => persist.getValueSync(one));
    if (isRecord(newer) && isRecord(older)) void persist.setValue(key, putBehind(newer, older));
  }
  moveValues(keys, own);
}

/**
 * What is stored of a learner goes when they sign out or somebody else signs in. When they leave in another way, as when
 * their session has ended, it waits for them. A visitor who signs in to send what they wrote finds it again, and after it
 * what they had left in that very place before.
 */
export function handOver(
  bundles: readonly Bundle[],
  before: StoreStates,
  after: StoreStates,
  type: string,
): void {
  const left = learnerOf(before.authenticationData)?.studentId;
  const next = learnerOf(after.authenticationData);
  const hasChanged = before.learnerSession !== after.learnerSession;
  if (hasChanged) {
    const keys = findLearnerKeys(bundles);
    if (left && !next && type !== notifications.USER_SIGNEDOUT) setAside(keys, left);
    else removeAll(left ? keys : keys.filter((key) => !isDraft(key)));
    if (next?.studentId) bringBack(next.studentId);
  }
  // While something is left to confirm, signing in may still be given up: what was set aside of the learner before stays.
  const hasSettled = next && isSignedIn(next) && (hasChanged || !isSignedIn(before.authenticationData));
  if (hasSettled) removeAll(keysWithPrefix(ASIDE));
  if (hasSettled || (left && hasChanged && type === notifications.USER_SIGNEDOUT))
    keepAnswersOf(String(next?.studentId || ""));
}
