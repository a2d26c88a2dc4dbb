/*
 * Translates a status into the theme token that colours its icon.
 */
import { getMappedStatus, type Status } from "@/ui-mobile/text";
import type { ColorToken } from "@/ui-mobile/theme";

const tints: Record<Status, ColorToken> = {
  primary: "color-primary-500",
  info: "color-info-500",
  warning: "color-warning-500",
  success: "color-success-500",
  danger: "color-danger-500",
  basic: "background-alternative-color-1",
  control: "color-control-active",
};

/**
 * Also the tint of icons that have no status.
 */
export const NEUTRAL_TINT = tints.basic;

/**
 * The status is mapped before the lookup: "accent", for example, ends at the warning colour.
 */
export const tintOf = (status: string): ColorToken => tints[getMappedStatus(status)];
