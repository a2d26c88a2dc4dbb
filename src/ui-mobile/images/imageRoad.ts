export type ImageRoad = "drawing" | "plain" | "cached";

const CACHED_KINDS = /\.(jpeg|jpg|gif|png)/i;

/** How a picture is drawn: an SVG text as a drawing, a picture's address from the cache, all else as it is. */
export function chooseImageRoad(uri: unknown, renderNativeImage?: boolean): ImageRoad {
  const address = typeof uri === "string" ? uri : "";
  if (address.startsWith("<svg")) return "drawing";
  return !renderNativeImage && CACHED_KINDS.test(address) ? "cached" : "plain";
}

const modes = ["cover", "contain", "stretch", "center"] as const;
export type ResizeMode = (typeof modes)[number];

export const toResizeMode = (mode?: string): ResizeMode => modes.find((known) => known === mode) ?? "cover";
