import type { ReactNode } from "react";

export interface ZoomViewProps {
  width: number;
  height: number;
  /** Another value enlarges by that much, about the middle. */
  scale: number;
  minScale: number;
  maxScale: number;
  /** Told of every size that the content takes. */
  onScale?(scale: number): void;
  children: ReactNode;
}
