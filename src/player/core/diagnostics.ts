import { type EventType, type NetworkState, networkState } from "./constants";

/** Keeps the newest entries, one more than its last index. */
function createRing(lastIndex: number) {
  const entries: object[] = [];
  let next = 0;
  return {
    add(entry: object) {
      if (next > lastIndex) next = 0;
      entries[next++] = entry;
    },
    /** As JSON, oldest first. */
    dump: () => JSON.stringify([...entries.slice(next), ...entries.slice(0, next)]),
  };
}

const timeNow = () => {
  const now = new Date();
  return [now.getHours(), now.getMinutes(), now.getSeconds()].join(":");
};

const events = createRing(5000);
const bandwidth = createRing(2500);
let currentNetworkState: NetworkState = networkState.NETWORK_ONLINE;

/** Notes what the player did, to be read when a lesson won't play. */
export const addEvent = (e: EventType, d: string | number | null = null) =>
  events.add({ e, d, t: timeNow() });
export const getEventHistory = events.dump;

/** Megabits in a second: 0 when nothing came in time, -1 before anything plays. */
export const updateBandwidthData = (value: number) => bandwidth.add({ b: value.toFixed(2), t: timeNow() });
export const getBandwidthHistory = bandwidth.dump;

/** What the players take for the state of the network. */
export const getNetworkState = () => currentNetworkState;

export function updateNetworkState(state: NetworkState): void {
  currentNetworkState = state;
  bandwidth.add({ b: -1, s: state, t: timeNow() });
}
