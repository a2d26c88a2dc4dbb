import { legacy_createStore, type Reducer, type Store } from "redux";
import { playerReducer } from "./reducers";
import type { PlayerState } from "./state";

export type PlayerStore = Store<PlayerState>;

let newest: PlayerStore | undefined;

/** A store for one lesson. */
export function createPlayerStore(initialState: PlayerState): PlayerStore {
  newest = legacy_createStore(playerReducer as Reducer<PlayerState>, initialState);
  return newest;
}

/** The store of the lesson opened last, for screens of its slides. */
export const getPlayerStore = () => newest;
