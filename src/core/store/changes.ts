import type { Action, ActionType, Changes } from "./types";

/** Applies the reducer for the action's type from a table. Returns undefined if the table has none. */
export const changeBy = <State, Result, Type extends ActionType>(
  changes: Changes<State, Result, Type>,
  state: State,
  action: Action<Type>,
): Result | undefined => changes[action.type]?.(state, action);
