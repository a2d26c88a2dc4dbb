import { useSyncExternalStore } from "react";

export type DrawingName = keyof typeof import("./drawings");
type Drawings = Partial<Record<DrawingName, string>>;

/** The name of a built-in illustration, or the text of any other SVG. */
export type Drawing = DrawingName | `<svg${string}`;

/**
 * The illustrations as SVG texts. They are in a separate chunk, which is loaded after the first screen and then fills
 * this record.
 */
export const illustrations: Drawings = {};

const listeners = new Set<() => void>();
let loading: Promise<void> | undefined;

const fill = (drawings: Drawings) => {
  Object.assign(illustrations, drawings);
  for (const listener of listeners) listener();
};

/** Resolves when `illustrations` is filled. After a failure, the next call tries again. */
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

/** Renders the calling component again when the illustrations are loaded. */
export const useIllustrations = (): boolean => useSyncExternalStore(subscribe, isFilled, isFilled);

const isText = (drawing: Drawing): drawing is `<svg${string}` => drawing.startsWith("<svg");

/** Returns the SVG text of an illustration, or an empty text until it is loaded. */
export function useDrawing(drawing: Drawing): string {
  useIllustrations();
  return isText(drawing) ? drawing : (illustrations[drawing] ?? "");
}
