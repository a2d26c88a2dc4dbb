/*
 * Connects callers to the native module that reads the log: `collect` only sends the request, and
 * the answer arrives later through `listen`.
 */
import { requireOptionalNativeModule } from "expo";
import type { DeviceLog, LogAnswer } from "./contract";

export type { LogAnswer } from "./contract";

interface LogModule {
  collectNativeLogs(request: { numOfLines: number }): void;
  addListener(event: "kvoCollectLogsResult", listener: (answer: LogAnswer) => void): { remove(): void };
}

const find = () => requireOptionalNativeModule<LogModule>("DeviceLog");

/** Reads this app's lines of the system log. */
export const deviceLog: DeviceLog = {
  collect: (request) => {
    const module = find();
    if (!module) throw new Error("This build cannot read the device's log");
    module.collectNativeLogs(request);
  },
  listen: (listener) => {
    // Without the module, nothing is subscribed and the returned function does nothing. Only
    // `collect` throws.
    const subscription = find()?.addListener("kvoCollectLogsResult", listener);
    return () => subscription?.remove();
  },
};
