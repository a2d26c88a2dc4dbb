import { createElement, type FunctionComponent, isValidElement, type ReactNode } from "react";
import { Text, type TextProps } from "./Text";

/** What a control passes to a view inside it, such as the size and colour of an icon. */
export interface SlotProps {
  style?: { width?: number; height?: number; tintColor?: string; marginHorizontal?: number };
}

/** A view inside a control: an element, or a function that receives the control's `SlotProps`. */
// biome-ignore lint/suspicious/noExplicitAny: the functions of callers only name the members that they use
export type Slot = ReactNode | ((props?: any) => ReactNode);

/**
 * Renders a slot. If the slot is a function, it is called and not rendered as a component. Callers write such functions
 * inline, so React would see a new component in each render and discard its state.
 */
export function renderSlot(slot: Slot, props?: SlotProps): ReactNode {
  if (typeof slot === "function") return slot(props);
  const isComponent =
    typeof slot === "object" && slot !== null && !isValidElement(slot) && "$$typeof" in slot;
  return isComponent ? createElement(slot as unknown as FunctionComponent<SlotProps>, props) : slot;
}

/** Like `renderSlot`, but wraps a string in a `Text`. */
export const renderText = (slot: Slot, textProps: TextProps): ReactNode =>
  typeof slot === "string" || typeof slot === "number" ? (
    <Text {...textProps}>{slot}</Text>
  ) : (
    renderSlot(slot)
  );
