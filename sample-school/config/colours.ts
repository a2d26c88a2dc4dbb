type Rgb = number[];

export const toRgb = (hex: string): Rgb => [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16));

const toHex = (rgb: Rgb) => `#${rgb.map((part) => Math.round(part).toString(16).padStart(2, "0")).join("")}`;

const mix = (from: Rgb, to: number, share: number) => from.map((part) => part + (to - part) * share);

/** Mix ratios for the shades 100 to 900 of the main colour (500). Positive values add white, negative ones black. */
const lightShares = [0.9, 0.75, 0.5, 0.2, 0, -0.15, -0.3, -0.45, -0.6];
const darkShares = [-0.72, -0.58, -0.35, -0.12, 0, 0.2, 0.4, 0.6, 0.8];

/** Theme tokens of the primary colour family, computed from the school's main colour. */
export function primaryTokens(colour: string, mode: "light" | "dark"): Record<string, string> {
  const rgb = toRgb(colour);
  const shares = mode === "light" ? lightShares : darkShares;
  const shades = shares.map((share, index) => [
    `color-primary-${(index + 1) * 100}`,
    toHex(mix(rgb, share > 0 ? 255 : 0, Math.abs(share))),
  ]);
  const veils = [8, 16, 24, 32, 40, 48].map((percent, index) => [
    `color-primary-transparent-${(index + 1) * 100}`,
    `rgba(${rgb.join(", ")}, ${percent / 100})`,
  ]);
  return Object.fromEntries([...shades, ...veils]);
}
