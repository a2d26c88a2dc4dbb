/** The statuses in the names of colour tokens. */
export type Status = "basic" | "primary" | "success" | "info" | "warning" | "danger" | "control";
export type Size = "tiny" | "small" | "medium" | "large" | "giant";

/** What colour tokens call each status of the kit. */
const tokenStatuses = {
  primary: "primary",
  secondary: "info",
  accent: "warning",
  success: "success",
  error: "danger",
  basic: "basic",
  control: "control",
} as const satisfies Record<string, Status>;

/** The statuses in which screens speak. Any other word, those of the tokens included, counts as "primary". */
export type KitStatus = keyof typeof tokenStatuses;
export type StatusInput = KitStatus | (string & {}) | null;

export const getMappedStatus = (name?: StatusInput): Status =>
  name && Object.hasOwn(tokenStatuses, name) ? tokenStatuses[name as KitStatus] : tokenStatuses.primary;

/** The colour token of a status where something is filled or drawn with it. */
export const getMappedStatusForSpinner = (name?: StatusInput) =>
  `color-${getMappedStatus(name)}-500` as const;
