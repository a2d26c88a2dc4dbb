import { type NetworkState, network } from "@/platform/network";

export type { NetworkState };

export const getNetworkState = (): Promise<NetworkState> => network.getState();

/** Calls the listener whenever the phone's connection changes. Returns the function that unsubscribes. */
export const listenNetworkEvents = (listener: (state: NetworkState) => void): (() => void) =>
  network.subscribe(listener);
