import type { Status } from "@/ui-mobile/controls";

/** The kit's words for a status, with what the controls call it and the colour of its icons. */
const looks = {
  primary: { control: "primary", tint: "color-primary-500" },
  secondary: { control: "info", tint: "color-info-500" },
  accent: { control: "warning", tint: "color-warning-500" },
  success: { control: "success", tint: "color-success-500" },
  error: { control: "danger", tint: "color-danger-500" },
  basic: { control: "basic", tint: "background-alternative-color-1" },
  control: { control: "control", tint: "color-control-active" },
} as const satisfies Record<string, { control: Status; tint: string }>;

export type IconStatus = keyof typeof looks;

export const NEUTRAL_TINT = looks.basic.tint;

const lookOf = (status: string) =>
  Object.hasOwn(looks, status) ? looks[status as IconStatus] : looks.primary;

export const tintOf = (status: string): string => lookOf(status).tint;
export const controlStatusOf = (status: string): Status => lookOf(status).control;
