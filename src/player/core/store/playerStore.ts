/*
 * Creates a Redux store around `playerReducer` without middleware, so `dispatch` takes plain
 * action objects and updates the state synchronously.
 */
import { legacy_createStore, type Reducer, type Store } from "redux";
import { playerReducer } from "./reducers";
import type { PlayerState } from "./state";

export type PlayerStore = Store<PlayerState>;

/** Each lesson has its own store. */
export const createPlayerStore = (initialState: PlayerState): PlayerStore =>
  legacy_createStore(playerReducer as Reducer<PlayerState>, initialState);
