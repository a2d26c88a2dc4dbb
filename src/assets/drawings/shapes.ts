/** The placeholder for the school's brand colour. Code that shows an illustration replaces exactly this text. */
const BRAND = "#407BFF";

const round = (value: number) => Math.round(value * 10) / 10;

export const fill = (colour: string, opacity?: number) =>
  `fill:${colour}${opacity === undefined ? "" : `;opacity:${opacity}`}`;

export const brand = fill(BRAND);
export const tint = (opacity: number) => fill(BRAND, opacity);
export const paper = fill("#ffffff");
/** A dark colour for details on light objects. */
export const ink = fill("#263238");
/** A colour for dark objects without a background, visible in light and dark mode. */
export const slate = fill("#55648c");
export const mist = fill("#e6ebf5");
export const steel = fill("#b4c0d6");
export const sun = fill("#ffc24b");
export const coral = fill("#ff7d6b");
export const mint = fill("#3ccf9e");

const COLOUR_OF = /#\w+/;

export const pen = (paint: string, width: number) =>
  `fill:none;stroke:${COLOUR_OF.exec(paint)?.[0]};stroke-width:${width};stroke-linecap:round;stroke-linejoin:round`;

export const rect = (x: number, y: number, width: number, height: number, radius: number, paint: string) =>
  `<rect x="${round(x)}" y="${round(y)}" width="${round(width)}" height="${round(height)}" rx="${radius}" style="${paint}"/>`;

export const circle = (x: number, y: number, radius: number, paint: string) =>
  `<circle cx="${round(x)}" cy="${round(y)}" r="${round(radius)}" style="${paint}"/>`;

export const ellipse = (x: number, y: number, rx: number, ry: number, paint: string) =>
  `<ellipse cx="${round(x)}" cy="${round(y)}" rx="${round(rx)}" ry="${round(ry)}" style="${paint}"/>`;

export const path = (d: string, paint: string) => `<path d="${d}" style="${paint}"/>`;

/** Moves shapes to a position, then rotates (in degrees) and scales them there. */
export function at(x: number, y: number, shapes: string, { turn = 0, size = 1 } = {}) {
  const steps = [`translate(${x} ${y})`];
  if (turn) steps.push(`rotate(${turn})`);
  if (size !== 1) steps.push(`matrix(${size} 0 0 ${size} 0 0)`);
  return `<g transform="${steps.join(" ")}">${shapes}</g>`;
}

export const drawing = (...shapes: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 500 500">${shapes.join("")}</svg>`;
