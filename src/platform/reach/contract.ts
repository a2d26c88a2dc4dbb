import type { ComponentType, ReactNode } from "react";

export interface ReachProps {
  /** False while the content is out of sight or covered by a dialog. */
  isOpen: boolean;
  children: ReactNode;
}

/** Fills its parent. The keyboard focus and screen readers only reach its content while it is open. */
export type Reach = ComponentType<ReachProps>;
