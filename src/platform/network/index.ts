import NetInfo, { type NetInfoState } from "@react-native-community/netinfo";
import type { Network, NetworkState } from "./contract";

export type { NetworkState } from "./contract";

// The library's reachability check is turned off, because the app has its own check.
NetInfo.configure({ reachabilityShouldRun: () => false });

const read = ({ type, isConnected }: NetInfoState): NetworkState => ({
  type,
  isConnected: isConnected === true,
});

export const network: Network = {
  hasUnseenOutages: true,
  getState: async () => read(await NetInfo.fetch()),
  subscribe: (listener) => NetInfo.addEventListener((state) => listener(read(state))),
};
