import { type ComponentType, isValidElement, type ReactElement } from "react";

/** Content above, below or in place of a list: a component or an element. */
export type Slot = ComponentType | ReactElement | null;

export function drawSlot(Content: Slot | undefined) {
  if (!Content || isValidElement(Content)) return Content;
  return <Content />;
}
