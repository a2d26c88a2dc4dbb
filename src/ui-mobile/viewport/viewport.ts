import { createContext, type RefObject } from "react";
import type { View } from "react-native";

/** The visible part of a scrolling page, and the listeners for its changes. */
export interface Viewport {
  /** An invisible view at the top of the page's content. The positions of other views are measured from it. */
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

/** Updates the viewport after the page has been scrolled or its layout has changed, and notifies the listeners. */
export function tell(viewport: Viewport, change: Partial<Pick<Viewport, "offset" | "height">> = {}): void {
  Object.assign(viewport, change);
  for (const listener of [...viewport.listeners]) listener();
}

/**
 * Measures how far a view is below the beginning of the page. This is the difference between their positions
 * on the screen, so the view can be nested at any depth.
 */
export function locate(
  { origin }: Viewport,
  view: View | null,
  report: (top: number, height: number) => void,
): void {
  origin.current?.measure((_x, _y, _width, _height, _left, start) =>
    view?.measure((_viewX, _viewY, _viewWidth, height, _viewLeft, top) => report(top - start, height)),
  );
}

/** Checks whether any part of a view is visible. */
export const look = (viewport: Viewport, view: View | null, report: (isInView: boolean) => void): void =>
  locate(viewport, view, (top, height) => {
    const from = top - viewport.offset;
    report(height > 0 && from < viewport.height && from + height > 0);
  });

export const ViewportContext = createContext<Viewport | undefined>(undefined);
