import { createContext, type RefObject } from "react";
import type { View } from "react-native";

/** What is to be seen of a scrolling page, and who wants to know. */
export interface Viewport {
  /** Marks where the content begins. */
  origin: RefObject<View | null>;
  offset: number;
  height: number;
  listeners: Set<() => void>;
}

export const createViewport = (): Viewport => ({
  origin: { current: null },
  offset: 0,
  height: 0,
  listeners: new Set(),
});

/** The page has scrolled, or stands differently. */
export function tell(viewport: Viewport, change: Partial<Pick<Viewport, "offset" | "height">> = {}): void {
  Object.assign(viewport, change);
  for (const listener of [...viewport.listeners]) listener();
}

/** Finds out whether any part of a view is to be seen. Both places are measured, so it may lie at any depth. */
export function look(viewport: Viewport, view: View | null, report: (isInView: boolean) => void): void {
  viewport.origin.current?.measure((_x, _y, _width, _height, _left, start) =>
    view?.measure((_viewX, _viewY, _viewWidth, height, _viewLeft, top) => {
      const from = top - start - viewport.offset;
      report(height > 0 && from < viewport.height && from + height > 0);
    }),
  );
}

export const ViewportContext = createContext<Viewport | undefined>(undefined);
