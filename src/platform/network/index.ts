import NetInfo, { type NetInfoState } from "@react-native-community/netinfo";
import type { Network, NetworkState } from "./contract";

export type { NetworkState } from "./contract";

// The app measures reachability with a probe of its own.
NetInfo.configure({ reachabilityShouldRun: () => false });

const read = ({ type, isConnected }: NetInfoState): NetworkState => ({
  type,
  isConnected: isConnected === true,
});

export const network: Network = {
  getState: async () => read(await NetInfo.fetch()),
  subscribe: (listener) => NetInfo.addEventListener((state) => listener(read(state))),
};
