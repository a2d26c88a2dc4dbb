import NetInfo, { type NetInfoState } from "@react-native-community/netinfo";
import type { Network, NetworkState } from "./contract";

export type { NetworkState } from "./contract";

// The app measures reachability with a probe of its own.
NetInfo.configure({ reachabilityShouldRun: () => false });

// Right after the start the connection is not known yet: that is no reason to count as offline.
const read = ({ type, isConnected }: NetInfoState): NetworkState => ({
  type,
  isConnected: isConnected !== false,
});

export const network: Network = {
  getState: async () => read(await NetInfo.fetch()),
  subscribe: (listener) => NetInfo.addEventListener((state) => listener(read(state))),
};
