import type { Status } from "@/ui-mobile/controls";

/** What the controls call each status of the kit. */
const controlStatuses = {
  primary: "primary",
  secondary: "info",
  accent: "warning",
  success: "success",
  error: "danger",
  basic: "basic",
  control: "control",
} as const satisfies Record<string, Status>;

/** The statuses in which screens speak. Any other word, the controls' own included, counts as "primary". */
export type KitStatus = keyof typeof controlStatuses;
export type StatusInput = KitStatus | (string & {}) | null;

export const getMappedStatus = (name?: StatusInput): Status =>
  name && Object.hasOwn(controlStatuses, name) ? controlStatuses[name as KitStatus] : controlStatuses.primary;

/** The colour token of a status where something is filled or drawn with it. */
export const getMappedStatusForSpinner = (name?: StatusInput) =>
  `color-${getMappedStatus(name)}-500` as const;
