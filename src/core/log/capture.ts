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

/** Records and lists are left out: they are long, and may hold what belongs in no report. */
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

/** Keeps the latest console lines for issue reports; the console itself shows them only when debugging. */
export const logInterceptor = {
  init: (): void => {
    // The app's view can be mounted again in the same process.
    if (isIntercepting) return;
    isIntercepting = true;
    console.log(`${Date.now()}: Intercepting logs`);
    for (const level of levels) console[level] = interceptLog(console[level].bind(console));
  },
  /** Oldest first. */
  getLogs: (): string => {
    const oldest = written > KEPT_LINES ? written % KEPT_LINES : 0;
    return [...lines.slice(oldest), ...lines.slice(0, oldest)].join("\n");
  },
};
