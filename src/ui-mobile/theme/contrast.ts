import { processColor } from "react-native";

/** Red, green, blue (0 to 255) and opacity (0 to 1). */
type Rgba = readonly [number, number, number, number];

const hexPair = (text: string) => Number.parseInt(text, 16);

/** Reads every notation that the platform draws; any other text is no colour. */
export function parseColor(color: string): Rgba | undefined {
  const hex = /^#([0-9a-f]{2})([0-9a-f]{2})([0-9a-f]{2})$/i.exec(color);
  if (hex) return [hexPair(hex[1]), hexPair(hex[2]), hexPair(hex[3]), 1];
  const argb = processColor(color);
  if (typeof argb !== "number") return undefined;
  const channel = (place: number) => (argb >>> place) & 255;
  return [channel(16), channel(8), channel(0), channel(24) / 255];
}

const toHex = (channels: number[]) =>
  `#${channels.map((channel) => Math.round(channel).toString(16).padStart(2, "0")).join("")}`.toUpperCase();

const luminance = ([red, green, blue]: Rgba) => {
  const [r, g, b] = [red, green, blue].map((channel) => {
    const part = channel / 255;
    return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * r + 0.7152 * g + 0.0722 * b;
};

const ratio = (one: Rgba, other: Rgba) => {
  const [dark, light] = [luminance(one), luminance(other)].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
};

/** Contrast of two opaque colours, 1 to 21; colours that can't be read count as no contrast. */
export function contrast(one: string, other: string): number {
  const [a, b] = [parseColor(one), parseColor(other)];
  return a && b ? ratio(a, b) : 1;
}

/** What is seen where a see-through colour lies on an opaque one. */
export function layOver(color: string, ground: string): string {
  const [above, below] = [parseColor(color), parseColor(ground)];
  if (!above || !below) return ground;
  return toHex([0, 1, 2].map((i) => above[i] * above[3] + below[i] * (1 - above[3])));
}

/** The least contrast at which small text is comfortable to read. */
export const READABLE = 4.5;

/** `color`, moved in small steps towards `target` until `isGood`; at the latest `target` itself. */
function shift(color: string, target: string, isGood: (candidate: string) => boolean): string {
  const [from, to] = [parseColor(color), parseColor(target)];
  if (!from || !to) return color;
  for (let share = 0; share < 1; share += 0.06) {
    const mixed = share === 0 ? color : toHex([0, 1, 2].map((i) => from[i] + (to[i] - from[i]) * share));
    if (isGood(mixed)) return mixed;
  }
  return target;
}

/** `color` itself where it can be read on every background, else the nearest darker or lighter shade that can. */
export function readableText(color: string, backgrounds: readonly string[]): string {
  const isOnDark = contrast(backgrounds[0], "#FFFFFF") > contrast(backgrounds[0], "#000000");
  return shift(color, isOnDark ? "#FFFFFF" : "#000000", (candidate) =>
    backgrounds.every((background) => contrast(candidate, background) >= READABLE),
  );
}

export interface Fill {
  background: string;
  label: string;
}

/** From this contrast on, a slightly deeper fill lets the light label stay. */
const NEARLY_READABLE = 3;

/** A filled area in `color` with the label that can be read on it: light if at all possible, else dark. */
export function readableFill(color: string, light: string, dark: string): Fill {
  if (contrast(color, light) < NEARLY_READABLE) return { background: color, label: dark };
  const background = shift(color, "#000000", (candidate) => contrast(candidate, light) >= READABLE);
  return { background, label: light };
}
