import { describeError, KvoLogger } from "@/core/log";
import { persist } from "@/core/storage";
import type { Action, AppStore, Bundle, Middleware, PersistItem } from "@/core/store";
import { handOver } from "./handOver";
import { noteLearnerKeys } from "./learnerKeys";
import { createPersistMap, type PersistEntry } from "./persistMap";

function applyItem({ key, value }: PersistItem, version?: number): void {
  const star = key.indexOf("*");
  if (value) persist.setValue(key, value, version);
  else if (star > 0) persist.removeAllKeysWithPrefix(key.slice(0, star));
  else persist.removeKey(key);
}

function applyList(items: PersistItem[] | undefined, version?: number): void {
  for (const item of items ?? []) if (item.key) applyItem(item, version);
}

/**
 * Writes the data of one store bundle. Errors are only logged, so that they affect neither the action nor the
 * writes of other store bundles.
 */
function write({ reducer, version, func, isLearners }: PersistEntry, store: AppStore, action: Action): void {
  const log = (error: unknown) =>
    KvoLogger.error("persistBundle", "persistFunc", `${reducer} ${action.type} ${describeError(error)}`);
  const state = store.getState();
  // If the data is ready only after its learner has signed out, it must not be stored for the next learner.
  const isLate = () => isLearners && store.getState().learnerSession !== state.learnerSession;
  try {
    const items = func?.(reducer, state[reducer as keyof StoreStates], action);
    if (items instanceof Promise) items.then((list) => isLate() || applyList(list, version)).catch(log);
    else applyList(items, version);
  } catch (error) {
    log(error);
  }
}

/** Writes what store bundles return from `persistFunc`, right after the reducers have handled an action. */
export function createPersistMiddleware(bundles: readonly Bundle[]): Middleware {
  let map = createPersistMap(bundles);
  let known = bundles.length;
  const meetNewBundles = () => {
    map = createPersistMap(bundles);
    noteLearnerKeys(bundles);
    known = bundles.length;
  };
  return (store) => (next) => (action) => {
    const before = store.getState();
    const result = next(action);
    handOver(bundles, before, store.getState(), action.type);
    if (bundles.length !== known) meetNewBundles();
    for (const entry of map.get(action.type) ?? []) write(entry, store, action);
    return result;
  };
}
