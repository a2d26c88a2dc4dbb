export { networkBundle } from "./networkBundle";
export { getNetworkState, listenNetworkEvents, type NetworkState } from "./platformState";
export { type NetworkStatusState, nwSpeed, nwState } from "./state";
