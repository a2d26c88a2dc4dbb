import type { Action, ActionType, Changes } from "./types";

/** Applies the reducer that `changes` contains for the action's type. Returns undefined if there is no such reducer. */
export const changeBy = <State, Result, Type extends ActionType>(
  changes: Changes<State, Result, Type>,
  state: State,
  action: Action<Type>,
): Result | undefined => changes[action.type]?.(state, action);
