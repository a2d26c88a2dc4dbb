import { DeviceEventEmitter, NativeModules } from "react-native";
import type { NetworkState } from "./contract";

// The library's own JavaScript runs. This mock replaces its native module, `ConnectivityReceiver.java`.
const state = (type: string, isConnected: boolean) => ({
  type,
  isConnected,
  isInternetReachable: false,
  details: isConnected ? { isConnectionExpensive: true } : {},
});
const native = {
  configure: () => undefined,
  addListener: () => undefined,
  removeListeners: () => undefined,
  getCurrentState: async () => state("unknown", false),
};
Object.defineProperty(NativeModules, "RNCNetInfo", { value: native });

test("the phone counts as connected as soon as it has a network, without a reachability request", async () => {
  const fetched = jest.spyOn(globalThis, "fetch");
  const { network } = require(".") as typeof import(".");
  const heard: NetworkState[] = [];
  const stop = network.subscribe((now) => heard.push(now));
  expect(await network.getState()).toEqual({ type: "unknown", isConnected: false });
  heard.length = 0;
  for (const now of [state("wifi", true), state("none", false)])
    DeviceEventEmitter.emit("netInfo.networkStatusDidChange", now);
  stop();
  expect(heard).toEqual([
    { type: "wifi", isConnected: true },
    { type: "none", isConnected: false },
  ]);
  expect(fetched).not.toHaveBeenCalled();
});
