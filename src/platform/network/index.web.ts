import { exposeControls } from "../simulated-device";
import type { Network, NetworkState } from "./contract";

export type { NetworkState } from "./contract";

const listeners = new Set<(state: NetworkState) => void>();
const current = (): NetworkState =>
  navigator.onLine ? { type: "wifi", isConnected: true } : { type: "none", isConnected: false };
let fed: NetworkState | undefined;

function report(state: NetworkState) {
  for (const listener of [...listeners]) listener(state);
}
window.addEventListener("online", () => report(current()));
window.addEventListener("offline", () => report(current()));

exposeControls("network", {
  set: (state) => {
    fed = state;
    report(state);
  },
});

export const network: Network = {
  hasUnseenOutages: false,
  getState: async () => fed ?? current(),
  subscribe: (listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
