import type { DrawsFlags } from "./contract";

/** Draws a flag, and returns whether the result has colours. Fonts without flags draw a replacement without colours. */
function paintFlag(): boolean {
  const context = document.createElement("canvas").getContext("2d", { willReadFrequently: true });
  if (!context) return false;
  context.textBaseline = "top";
  context.font = "16px sans-serif";
  context.fillText("🇮🇳", 0, 0);
  const { data } = context.getImageData(0, 0, 24, 20);
  return data.some((value, index) => index % 4 !== 3 && value > 0);
}

let isKnown: boolean | undefined;

export const drawsFlags: DrawsFlags = () => {
  isKnown ??= paintFlag();
  return isKnown;
};
