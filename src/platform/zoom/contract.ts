import type { ReactNode } from "react";

export interface ZoomViewProps {
  width: number;
  height: number;
  /** When this value changes, the content is centred and zoomed to the new scale. */
  scale: number;
  minScale: number;
  maxScale: number;
  onScale?(scale: number): void;
  children: ReactNode;
}
