import { processColor } from "react-native";

/** Red, green, blue (0 to 255) and opacity (0 to 1). */
type Rgba = readonly [number, number, number, number];

const hexPair = (text: string) => Number.parseInt(text, 16);

/** Parses every colour notation that React Native supports. Returns undefined for any other text. */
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

const linear = (channel: number) => {
  const part = channel / 255;
  return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
};

const luminance = ([red, green, blue]: readonly number[]) =>
  0.2126 * linear(red) + 0.7152 * linear(green) + 0.0722 * linear(blue);

const luminanceOf = (color: string) => {
  const channels = parseColor(color);
  return channels && luminance(channels);
};

const ratio = (one: number | undefined, other: number | undefined) =>
  one === undefined || other === undefined
    ? 1
    : (Math.max(one, other) + 0.05) / (Math.min(one, other) + 0.05);

/** Contrast of two opaque colours, from 1 to 21. It is 1 if a colour can't be parsed. */
export const contrast = (one: string, other: string): number => ratio(luminanceOf(one), luminanceOf(other));

/** The colour that results from a translucent colour over an opaque background. */
export function layOver(color: string, ground: string): string {
  const [above, below] = [parseColor(color), parseColor(ground)];
  if (!above || !below) return ground;
  return toHex([0, 1, 2].map((i) => above[i] * above[3] + below[i] * (1 - above[3])));
}

/** The lowest contrast at which small text is comfortable to read. */
export const READABLE = 4.5;
/** The lowest contrast for icons, lines and marks (`CLEAR`), and for the edge of a filled area (`NOTICEABLE`). */
export const CLEAR = 3;
export const NOTICEABLE = 1.2;

/**
 * Moves `color` in small steps towards `target` until it has enough contrast on all backgrounds. If no step has enough
 * contrast, returns `target`.
 */
function shift(color: string, target: string, grounds: readonly string[], least = READABLE): string {
  const [from, to] = [parseColor(color), parseColor(target)];
  if (!from || !to) return color;
  // This code runs for every colour at each start of the app, so only the final colour is converted to a string.
  const levels = grounds.map(luminanceOf);
  const isGood = (channels: readonly number[]) => {
    const level = luminance(channels);
    return levels.every((ground) => ratio(level, ground) >= least);
  };
  if (isGood(from)) return color;
  for (let share = 0.06; share < 1; share += 0.06) {
    const mixed = [0, 1, 2].map((i) => Math.round(from[i] + (to[i] - from[i]) * share));
    if (isGood(mixed)) return toHex(mixed);
  }
  return target;
}

/**
 * Returns `color` if it has enough contrast on all backgrounds. Otherwise, returns the nearest shade with enough
 * contrast: a lighter one on dark backgrounds, a darker one on light backgrounds.
 */
export function ensureContrast(backgrounds: readonly string[], color: string, least: number): string {
  const isOnDark = contrast(backgrounds[0], "#FFFFFF") > contrast(backgrounds[0], "#000000");
  return shift(color, isOnDark ? "#FFFFFF" : "#000000", backgrounds, least);
}

export const readableText = (color: string, backgrounds: readonly string[]): string =>
  ensureContrast(backgrounds, color, READABLE);

export interface Fill {
  background: string;
  label: string;
}

/**
 * If the contrast between a fill and its light label is at least this high, the fill is darkened until the label is
 * readable. With less contrast, the fill stays as it is, and the label becomes dark.
 */
const NEARLY_READABLE = 3;

/** A filled area in `color` with a readable label. The label is light if possible, otherwise dark. */
export function readableFill(color: string, light: string, dark: string): Fill {
  if (contrast(color, light) < NEARLY_READABLE) return { background: color, label: dark };
  return { background: shift(color, "#000000", [light]), label: light };
}
