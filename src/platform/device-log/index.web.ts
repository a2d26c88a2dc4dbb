/*
 * Imitates the device's log by sending one prepared answer to the listeners after each request.
 */
import { exposeControls } from "../simulated-device";
import type { DeviceLog, LogAnswer } from "./contract";

export type { LogAnswer } from "./contract";

const listeners = new Set<(answer: LogAnswer) => void>();
const controls = exposeControls("deviceLog", {
  result: "success",
  text: "A browser keeps no log of its apps.",
});

export const deviceLog: DeviceLog = {
  collect: () => {
    const { result, text } = controls;
    // The timer lets `collect` return before the listeners are called.
    setTimeout(() => {
      // Because of the copy, a listener added during this loop doesn't get this answer.
      for (const listener of [...listeners]) listener({ result, params: { nativeLogs: text } });
    });
  },
  listen: (listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
