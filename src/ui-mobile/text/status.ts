/** The statuses as they appear in the names of colour tokens. */
export type Status = "basic" | "primary" | "success" | "info" | "warning" | "danger" | "control";
export type Size = "tiny" | "small" | "medium" | "large" | "giant";

/** Maps each status that screens use to its name in colour tokens. */
const tokenStatuses = {
  primary: "primary",
  secondary: "info",
  accent: "warning",
  success: "success",
  error: "danger",
  basic: "basic",
  control: "control",
} as const satisfies Record<string, Status>;

/** The statuses that screens use. Any other word, even "info" or "danger", counts as "primary". */
export type KitStatus = keyof typeof tokenStatuses;
export type StatusInput = KitStatus | (string & {}) | null;

export const getMappedStatus = (name?: StatusInput): Status =>
  name && Object.hasOwn(tokenStatuses, name) ? tokenStatuses[name as KitStatus] : tokenStatuses.primary;

/** The colour token of a status, for areas and icons. */
export const getMappedStatusForSpinner = (name?: StatusInput) =>
  `color-${getMappedStatus(name)}-500` as const;
