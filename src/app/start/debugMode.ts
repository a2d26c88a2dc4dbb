import { isDevelopmentMode } from "@/core/constants";

// Libraries made for browsers look for the global object under this name.
globalThis.self ??= globalThis as typeof globalThis.self;

/** Several libraries read the setting `debug` from `localStorage`, and then write debug messages to the console. */
function enableDebugLogs(): void {
  try {
    localStorage.setItem("debug", "*");
    console.log("ZAVEZI: Running in debug mode");
  } catch (error) {
    console.log("ZAVEZI: Enabling debug logs failed, ", error);
  }
}

if (isDevelopmentMode) enableDebugLogs();
else console.log("ZAVEZI: Not in debug mode");
