import { getCustomerConfig } from "@/core/config-state";
import { isDevelopmentMode } from "@/core/constants";

const KEPT_LINES = 1500;
const levels = ["log", "info", "error", "debug", "warn"] as const;
type Write = (...args: unknown[]) => void;

const lines: string[] = [];
let written = 0;
let isIntercepting = false;

const keep = (line: string) => {
  lines[written % KEPT_LINES] = line;
  written++;
};

/** Objects and arrays are omitted, because they are long and may contain private data. */
const lineOf = (args: unknown[]): string =>
  args
    .filter((arg) => typeof arg === "string" || typeof arg === "number" || !arg)
    .map(String)
    .join("");

const isConsoleOpen = () => isDevelopmentMode || getCustomerConfig().IS_DEBUG_LOG_ENABLED;

const interceptLog =
  (write: Write): Write =>
  (...args) => {
    keep(lineOf(args));
    if (isConsoleOpen()) write(`${Date.now()} : `, ...args);
  };

/**
 * Keeps the latest console lines for issue reports. The lines are only printed to the console in development mode or if
 * `IS_DEBUG_LOG_ENABLED` is set.
 */
export const logInterceptor = {
  init: (): void => {
    // The app's root view can be mounted several times in the same process.
    if (isIntercepting) return;
    isIntercepting = true;
    console.log(`${Date.now()}: Intercepting logs`);
    for (const level of levels) console[level] = interceptLog(console[level].bind(console));
  },
  /** Returns the captured lines, oldest first. */
  getLogs: (): string => {
    const oldest = written > KEPT_LINES ? written % KEPT_LINES : 0;
    return [...lines.slice(oldest), ...lines.slice(0, oldest)].join("\n");
  },
};
