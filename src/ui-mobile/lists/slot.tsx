import { type ComponentType, isValidElement, type ReactElement } from "react";

/** Content above, below or in place of a list: a component or an element. */
export type ListSlot = ComponentType | ReactElement | null;

export function renderListSlot(Content: ListSlot | undefined) {
  if (!Content || isValidElement(Content)) return Content;
  return <Content />;
}
