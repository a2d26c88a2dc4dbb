/*
 * Gives the core code access to the platform's network state and its change events.
 */
import { type NetworkState, network } from "@/platform/network";

export type { NetworkState };

export const getNetworkState = (): Promise<NetworkState> => network.getState();

export const listenNetworkEvents = (listener: (state: NetworkState) => void): (() => void) =>
  network.subscribe(listener);
