import { type ComponentType, isValidElement, type ReactElement } from "react";

/** The header, the footer or the empty state of a list, as a component or an element. */
export type ListSlot = ComponentType | ReactElement | null;

export function renderListSlot(Content: ListSlot | undefined) {
  if (!Content || isValidElement(Content)) return Content;
  return <Content />;
}
