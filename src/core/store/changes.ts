import type { Action, ActionType, Changes } from "./types";

/** What a table makes of a state after an action; undefined for one that it doesn't name. */
export const changeBy = <State, Result, Type extends ActionType>(
  changes: Changes<State, Result, Type>,
  state: State,
  action: Action<Type>,
): Result | undefined => changes[action.type]?.(state, action);
