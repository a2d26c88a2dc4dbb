import { createElement, type FunctionComponent, isValidElement, type ReactNode } from "react";
import { Text, type TextProps } from "./Text";

/** What a control offers to the view that a caller puts into it: the size and colour of an icon, say. */
export interface SlotProps {
  style?: { width?: number; height?: number; tintColor?: string; marginHorizontal?: number };
}

/** A view put into a control: ready made, or a function that gets what the control offers. */
// biome-ignore lint/suspicious/noExplicitAny: callers' functions name only the offered members that they use
export type Slot = ReactNode | ((props?: any) => ReactNode);

/**
 * Functions are called, not mounted as components: callers write them inline, and a new component on each drawing
 * would throw away the state of what it shows.
 */
export function renderSlot(slot: Slot, props?: SlotProps): ReactNode {
  if (typeof slot === "function") return slot(props);
  const isComponent =
    typeof slot === "object" && slot !== null && !isValidElement(slot) && "$$typeof" in slot;
  return isComponent ? createElement(slot as unknown as FunctionComponent<SlotProps>, props) : slot;
}

/** Like `renderSlot`, but plain words become a text. */
export const renderText = (slot: Slot, textProps: TextProps): ReactNode =>
  typeof slot === "string" || typeof slot === "number" ? (
    <Text {...textProps}>{slot}</Text>
  ) : (
    renderSlot(slot)
  );
