import { network_actions, type ValueOf } from "@/core/constants";
import type { Action } from "@/core/store";

export const nwState = Object.freeze({ OFFLINE: 0, ONLINE: 1 } as const);
export const nwSpeed = Object.freeze({ POOR: 0, GOOD: 1, STOPPED: 2 } as const);

export interface NetworkStatusState {
  nwState: ValueOf<typeof nwState>;
  nwSpeed: ValueOf<typeof nwSpeed>;
  /** The connection type that the phone reports, such as "wifi" or "cellular". */
  connType: string;
  /** Time at which the connection last became good again. */
  returnedAt: number;
}

/**
 * The connection counts as good until the phone reports something else, so that the first screens can fetch at once.
 */
const initialState: NetworkStatusState = {
  nwState: nwState.ONLINE,
  nwSpeed: nwSpeed.GOOD,
  connType: "unknown",
  returnedAt: 0,
};

function follow(state: NetworkStatusState, action: Action): NetworkStatusState {
  switch (action.type) {
    case network_actions.ONLINE:
      return { ...state, nwState: nwState.ONLINE, nwSpeed: nwSpeed.GOOD, connType: action.connType };
    case network_actions.OFFLINE:
      return { ...state, nwState: nwState.OFFLINE, nwSpeed: nwSpeed.STOPPED };
    case network_actions.POOR_SPEED:
      return { ...state, nwSpeed: nwSpeed.POOR };
    case network_actions.GOOD_SPEED:
      return { ...state, nwSpeed: nwSpeed.GOOD };
    case network_actions.CHECKING_SPEED:
      // Without a new state object, the memoized `reactorShouldCheckInternetSpeed` could return its old
      // result and start a second speed test.
      return { ...state };
    default:
      return state;
  }
}

export function reduceNetworkStatus(state = initialState, action: Action): NetworkStatusState {
  const next = follow(state, action);
  const hasReturned = next.nwSpeed === nwSpeed.GOOD && state.nwSpeed !== nwSpeed.GOOD;
  return hasReturned ? { ...next, returnedAt: Date.now() } : next;
}
