export { networkBundle } from "./networkBundle";
export { getNetworkState, listenNetworkEvents } from "./platformState";
export { type NetworkStatusState, nwSpeed, nwState } from "./state";
