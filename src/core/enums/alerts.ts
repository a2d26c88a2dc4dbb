import type { ValueOf } from "./table";

/** The current request of the dashboard's alert widget. */
export const AlertState = Object.freeze({
  IDLE: 0,
  GETTING_ALERT_LIST: 1,
  GETTING_ACTUAL_IDS: 2,
} as const);
export type AlertState = ValueOf<typeof AlertState>;
