export { type Connected, connect, propName, StoreProvider, useAppStore, useStore } from "./bindings";
export { changeBy } from "./changes";
export { composeStore } from "./compose";
export { APP_IDLE } from "./reactions";
export { createSelector } from "./selectors";
export { appTimeBundle } from "./timeBundle";
export type {
  Action,
  ActionContext,
  ActionName,
  ActionType,
  AppStore,
  Bare,
  Bundle,
  Changes,
  Middleware,
  PersistItem,
  Reaction,
  Selector,
  SelectorName,
  Sent,
  Thunk,
} from "./types";
