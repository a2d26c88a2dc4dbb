import type { ValueOf } from "./table";

/** Latest request of the alert widget: for the list of alerts, or for the lesson of a single alert. */
export const AlertState = Object.freeze({
  IDLE: 0,
  GETTING_ALERT_LIST: 1,
  GETTING_ACTUAL_IDS: 2,
} as const);
export type AlertState = ValueOf<typeof AlertState>;
