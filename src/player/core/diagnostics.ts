import { type EventType, type NetworkState, networkState } from "./constants";

/** Ring buffer for the newest `lastIndex + 1` entries. */
function createRing(lastIndex: number) {
  const entries: object[] = [];
  let next = 0;
  return {
    add(entry: object) {
      if (next > lastIndex) next = 0;
      entries[next++] = entry;
    },
    /** Returns the entries as JSON, oldest first. */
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

/** Records what the player does. The history helps to find out why a lesson doesn't play. */
export const addEvent = (e: EventType, d: string | number | null = null) =>
  events.add({ e, d, t: timeNow() });
export const getEventHistory = events.dump;

/** Records the bandwidth in megabits per second: 0 after a timeout or an error, -1 if it is unknown. */
export const updateBandwidthData = (value: number) => bandwidth.add({ b: value.toFixed(2), t: timeNow() });
export const getBandwidthHistory = bandwidth.dump;

export const getNetworkState = () => currentNetworkState;

export function updateNetworkState(state: NetworkState): void {
  currentNetworkState = state;
  bandwidth.add({ b: -1, s: state, t: timeNow() });
}
