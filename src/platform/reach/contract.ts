import type { ComponentType, ReactNode } from "react";

export interface ReachProps {
  /** False while the content is out of sight or covered by a dialog. */
  isOpen: boolean;
  children: ReactNode;
}

/**
 * A container that fills its parent. Its content can only be reached by the keyboard focus and by screen readers while
 * `isOpen` is true.
 */
export type Reach = ComponentType<ReachProps>;
