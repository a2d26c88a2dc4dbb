export type ImageRenderer = "drawing" | "plain" | "cached";

const CACHED_KINDS = /\.(jpeg|jpg|gif|png)/i;

/**
 * Selects how an image is rendered: the source text of an SVG as an illustration, a JPEG, GIF or PNG file by
 * `CachedImage` unless `renderNativeImage` is set, and any other image by `Picture`.
 */
export function chooseImageRenderer(uri: unknown, renderNativeImage?: boolean): ImageRenderer {
  const address = typeof uri === "string" ? uri : "";
  if (address.startsWith("<svg")) return "drawing";
  return !renderNativeImage && CACHED_KINDS.test(address) ? "cached" : "plain";
}

const modes = ["cover", "contain", "stretch", "center"] as const;
export type ResizeMode = (typeof modes)[number];

export const toResizeMode = (mode?: string): ResizeMode => modes.find((known) => known === mode) ?? "cover";
