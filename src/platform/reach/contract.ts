import type { ComponentType, ReactNode } from "react";

export interface ReachProps {
  /** False while what it holds is out of sight, or behind something that has to be answered first. */
  isOpen: boolean;
  children: ReactNode;
}

/** Fills its place. Keys and screen readers come to what it holds only while it is open. */
export type Reach = ComponentType<ReachProps>;
