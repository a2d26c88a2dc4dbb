import type { ValueOf } from "./table";

export const ListItemTypes = Object.freeze({
  ONE_LINE: "one-line",
  TWO_LINE: "two-line",
  THREE_LINE: "three-line",
} as const);
export type ListItemTypes = ValueOf<typeof ListItemTypes>;

/** What a list row shows before its text. */
export const ListItemSupportingVisuals = Object.freeze({
  NONE: "none",
  ICON: "icon",
  AVATAR: "avatar",
  SMALL_THUMBNAIL: "small-thumbnail",
  LARGE_THUMBNAIL: "large-thumbnail",
  COMPONENT: "component",
} as const);
export type ListItemSupportingVisuals = ValueOf<typeof ListItemSupportingVisuals>;

export const ListItemControls = Object.freeze({
  CHECKBOX: 1,
  EXPAND_AND_COLLAPSE: 2,
  SWITCH: 3,
} as const);
export type ListItemControls = ValueOf<typeof ListItemControls>;

export const DividerType = Object.freeze({
  NONE: 0,
  INSET: 1,
  FULL_BLEED: 2,
  MIDDLE: 3,
} as const);
export type DividerType = ValueOf<typeof DividerType>;

export const ImageWidth = Object.freeze({
  SMALL: 20,
  MEDIUM: 26,
  LARGE: 33,
  MAX: 100,
} as const);

export const breakpoints = Object.freeze({
  webView: 831,
} as const);

export const TavoroColorMode = Object.freeze({
  DARK: "dark",
  LIGHT: "light",
} as const);
export type TavoroColorMode = ValueOf<typeof TavoroColorMode>;
