/*
 * Builds devices and similar objects as strings of SVG shapes. Most are drawn around the origin,
 * so a scene can move, turn and scale them with `at`. Later shapes cover earlier ones, so the
 * order of the parts matters.
 */
import { circle, coral, fill, mint, mist, paper, path, pen, rect, slate, steel, sun, tint } from "../shapes";
import { card } from "./papers";

/**
 * The screen spans x -70 to 70 and y -140 to 140. Extra shapes use these coordinates and aren't
 * clipped, so they must fit by themselves.
 */
export const phone = (...shapes: string[]) =>
  rect(-76, -140, 160, 292, 28, tint(0.2)) +
  rect(-80, -150, 160, 300, 28, slate) +
  rect(-70, -140, 140, 280, 20, paper) +
  rect(-22, -132, 44, 8, 4, slate) +
  shapes.join("");

/** An application window with a coloured title bar. */
export const window = (width: number, height: number, ...shapes: string[]) => {
  // The origin is the centre, so `-left` is the right edge: a width of 300 gives -150 and 150.
  const [left, top] = [-width / 2, -height / 2];
  return (
    card(width, height) +
    path(
      `M${left} ${top + 36}V${top + 16}C${left} ${top + 6} ${left + 6} ${top} ${left + 16} ${top}H${-left - 16}C${-left - 6} ${top} ${-left} ${top + 6} ${-left} ${top + 16}V${top + 36}z`,
      slate,
    ) +
    [coral, sun, mint].map((paint, index) => circle(left + 22 + index * 18, top + 18, 5, paint)).join("") +
    shapes.join("")
  );
};

export const server = (light: string) =>
  rect(-92, -32, 184, 64, 14, paper) +
  rect(-92, 18, 184, 14, 7, mist) +
  circle(-64, -4, 8, light) +
  circle(-40, -4, 8, steel) +
  path("M6-4H64", pen(steel, 8));

export const creditCard = (paint: string) =>
  rect(-72, -45, 144, 90, 14, paint) +
  rect(-56, -24, 28, 20, 5, sun) +
  path("M-54 20H-10M18 20H54", pen(fill("#ffffff"), 7));

export const magnifier = () =>
  path("M34 34L78 78", pen(slate, 20)) +
  circle(0, 0, 50, fill("#ffffff", 0.55)) +
  circle(0, 0, 50, pen(slate, 11)) +
  path("M-28-8C-24-22-14-29-2-30", pen(fill("#ffffff"), 7));

export const cloud = (paint: string) =>
  path("M-70 48C-112 48-118-12-76-18C-76-66-10-84 12-42C44-62 84-38 78-4C118 0 112 48 74 48z", paint);
