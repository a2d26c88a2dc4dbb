import { describeError, KvoLogger } from "@/core/log";
import { persist } from "@/core/storage";
import type { Action, Bundle, Middleware, PersistItem } from "@/core/store";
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

/** One bundle's failure must cost neither the action nor the writes of the others. */
function write({ reducer, version, func }: PersistEntry, state: StoreStates, action: Action): void {
  const log = (error: unknown) =>
    KvoLogger.error("persistBundle", "persistFunc", `${reducer} ${action.type} ${describeError(error)}`);
  try {
    const items = func?.(reducer, state[reducer as keyof StoreStates], action);
    if (items instanceof Promise) items.then((list) => applyList(list, version)).catch(log);
    else applyList(items, version);
  } catch (error) {
    log(error);
  }
}

/** Writes what bundles declare, right after the reducers have handled an action. */
export function createPersistMiddleware(bundles: readonly Bundle[]): Middleware {
  const map = createPersistMap(bundles);
  return (store) => (next) => (action) => {
    const entries = map.get(action.type);
    const result = next(action);
    if (entries) {
      const state = store.getState();
      for (const entry of entries) write(entry, state, action);
    }
    return result;
  };
}
