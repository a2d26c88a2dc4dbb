import { useSyncExternalStore } from "react";

export type DrawingName = keyof typeof import("./drawings");
type Drawings = Partial<Record<DrawingName, string>>;

/** A built-in drawing by its name, any other by its SVG text. */
export type Drawing = DrawingName | `<svg${string}`;

/**
 * The state drawings as SVG texts. They are a module of their own, so that the app starts without them, and
 * fill this record right after its first screen.
 */
export const illustrations: Drawings = {};

const listeners = new Set<() => void>();
let loading: Promise<void> | undefined;

const fill = (drawings: Drawings) => {
  Object.assign(illustrations, drawings);
  for (const listener of listeners) listener();
};

/** Done when `illustrations` is filled. A failed download is tried again with the next call. */
export function loadIllustrations(): Promise<void> {
  loading ??= import("./drawings").then(fill).catch(() => {
    loading = undefined;
  });
  return loading;
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  loadIllustrations();
  return () => listeners.delete(listener);
};
const isFilled = () => illustrations.emptyFeed !== undefined;

/** Draws the calling view again once the drawings are there. */
export const useIllustrations = (): boolean => useSyncExternalStore(subscribe, isFilled, isFilled);

const isText = (drawing: Drawing): drawing is `<svg${string}` => drawing.startsWith("<svg");

/** The drawing's SVG text, empty until it is there. */
export function useDrawing(drawing: Drawing): string {
  useIllustrations();
  return isText(drawing) ? drawing : (illustrations[drawing] ?? "");
}
