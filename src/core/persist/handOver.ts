import { notifications } from "@/core/constants";
import { keepAnswersOf } from "@/core/http";
import { isSignedIn, learnerOf } from "@/core/identity";
import { keysWithPrefix, moveValues, persist } from "@/core/storage";
import type { Bundle } from "@/core/store";
import { isRecord } from "@/core/utils";
import { findLearnerKeys } from "./learnerKeys";

const ASIDE = "setAside:";

/**
 * Key prefix for the data of a learner whose session has ended. The data is restored when this learner signs in again.
 */
const placeOf = (learnerId: number): string => `${ASIDE}${learnerId}:`;

function setAside(keys: readonly string[], learnerId: number): void {
  moveValues(keys, (key) => placeOf(learnerId) + key);
}

const removeAll = (keys: readonly string[]) => {
  for (const key of keys) void persist.removeKey(key);
};

/** Whether the key holds an unsent text. */
const isDraft = (key: string) => key.includes(":draft:");

/**
 * Stores the older draft in the `draft` member of the newer draft. After the newer draft is sent, the older one is
 * restored.
 */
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
 * Decides what happens to a learner's stored data when the learner changes. The data is deleted when the learner
 * signs out or somebody else signs in. If the session ends in another way, for example because it expired, the data
 * is set aside until the same learner signs in again. Drafts of a visitor are kept when the visitor signs in. If the
 * learner already had a draft for the same form, this older draft is restored after the visitor's draft has been
 * sent.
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
  // The data of learners whose session has expired is deleted only after a complete sign-in, because an
  // unconfirmed sign-in may still be cancelled.
  const hasSettled = next && isSignedIn(next) && (hasChanged || !isSignedIn(before.authenticationData));
  if (hasSettled) removeAll(keysWithPrefix(ASIDE));
  if (hasSettled || (left && hasChanged && type === notifications.USER_SIGNEDOUT))
    keepAnswersOf(String(next?.studentId || ""));
}
