import { createContext, type RefObject } from "react";
import type { View } from "react-native";

/** What is to be seen of a scrolling page, and who wants to know. */
export interface Viewport {
  /** Marks where the content begins. */
  origin: RefObject<View | null>;
  offset: number;
  height: number;
  listeners: Set<() => void>;
  scrollTo: (offset: number) => void;
}

export const createViewport = (scrollTo: Viewport["scrollTo"]): Viewport => ({
  origin: { current: null },
  offset: 0,
  height: 0,
  listeners: new Set(),
  scrollTo,
});

/** The page has scrolled, or stands differently. */
export function tell(viewport: Viewport, change: Partial<Pick<Viewport, "offset" | "height">> = {}): void {
  Object.assign(viewport, change);
  for (const listener of [...viewport.listeners]) listener();
}

/** Finds out how far below the page's beginning a view stands. Both are measured, so it may lie at any depth. */
export function locate(
  { origin }: Viewport,
  view: View | null,
  report: (top: number, height: number) => void,
): void {
  origin.current?.measure((_x, _y, _width, _height, _left, start) =>
    view?.measure((_viewX, _viewY, _viewWidth, height, _viewLeft, top) => report(top - start, height)),
  );
}

/** Finds out whether any part of a view is to be seen. */
export const look = (viewport: Viewport, view: View | null, report: (isInView: boolean) => void): void =>
  locate(viewport, view, (top, height) => {
    const from = top - viewport.offset;
    report(height > 0 && from < viewport.height && from + height > 0);
  });

export const ViewportContext = createContext<Viewport | undefined>(undefined);
