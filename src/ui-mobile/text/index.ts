export { Button, type ButtonProps } from "./Button";
export type { ButtonAppearance } from "./buttonStyles";
export { Card } from "./Card";
export { renderSlot, renderText, type Slot, type SlotProps } from "./slot";
export {
  getMappedStatus,
  getMappedStatusForSpinner,
  type KitStatus,
  type Size,
  type Status,
  type StatusInput,
} from "./status";
export { Text, type TextProps } from "./Text";
export { type Category, regular, typefaces } from "./typeface";
