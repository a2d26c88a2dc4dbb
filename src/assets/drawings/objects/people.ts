/*
 * Draws people and their speech bubbles as SVG text around the origin.
 */
import { circle, paper, path, pen, rect } from "../shapes";

export const avatar = (radius: number, paint: string) => {
  // The point (0.68, 0.73) lies almost on a circle of radius 1, so the arc between the shoulders
  // follows the edge of the disc.
  const [a, b] = [radius * 0.68, radius * 0.73];
  return (
    circle(0, 0, radius, paint) +
    circle(0, -radius * 0.2, radius * 0.34, paper) +
    path(
      `M${-a} ${b}A${radius} ${radius} 0 0 0 ${a} ${b}C${a * 0.8} ${b * 0.18} ${-a * 0.8} ${b * 0.18} ${-a} ${b}z`,
      paper,
    )
  );
};

/** A speech bubble whose tail points down to the left (-1) or right (1). */
export const bubble = (width: number, height: number, side: -1 | 1, paint: string, ...shapes: string[]) => {
  // `x` is the edge on the tail's side. A bubble of 200 by 108 with side -1 has its tail's tip at
  // (-78, 78), 24 units below the bubble.
  const [x, y] = [(side * width) / 2, height / 2];
  return (
    rect(-width / 2, -height / 2, width, height, 24, paint) +
    path(`M${x - side * 56} ${y - 6}L${x - side * 22} ${y + 24}V${y - 12}z`, paint) +
    shapes.join("")
  );
};

export const typing = (paint: string) => [-24, 0, 24].map((x) => circle(x, 0, 8, paint)).join("");

export const textIn = (paint: string, widths: number[], left: number, top: number) =>
  widths.map((width, index) => path(`M${left} ${top + index * 20}h${width}`, pen(paint, 8))).join("");
