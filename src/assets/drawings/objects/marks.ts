/*
 * Draws small signs and symbols around the origin as SVG text, for scenes to place with `at`. The
 * badges share one form: a light rim, a coloured disc and a sign on top, in that order, because
 * later shapes cover earlier ones.
 */
import { circle, coral, ink, mint, paper, path, pen, rect, sun, tint } from "../shapes";

/**
 * The rim is 6 units wide (radius 36 against 30) and separates the badge from whatever it
 * overlaps.
 */
const badge = (paint: string, sign: string, width = 8) =>
  circle(0, 0, 36, paper) + circle(0, 0, 30, paint) + path(sign, pen(paper, width));

export const checkBadge = (paint = mint) => badge(paint, "M-13 1L-4 10L13-9");
export const crossBadge = (paint = coral) => badge(paint, "M-10-10L10 10M10-10L-10 10");
export const minusBadge = (paint = coral) => badge(paint, "M-12 0H12");
export const upBadge = (paint: string) => badge(paint, "M0 13V-12M-11-2L0-13L11-2");
/**
 * Repeats the discs of `badge` because its sign needs a filled body besides the stroked shackle.
 */
export const lockBadge = (paint: string) =>
  circle(0, 0, 36, paper) +
  circle(0, 0, 30, paint) +
  path("M-8-2V-8C-8-19 8-19 8-8V-2", pen(paper, 5)) +
  rect(-13, -3, 26, 19, 5, paper);

export const heart = (paint: string) =>
  path("M0 34C-52 2-48-36-22-36C-9-36 0-26 0-18C0-26 9-36 22-36C48-36 52 2 0 34z", paint);

export const star = (paint: string) =>
  path(
    "M0-30C2-30 4-28 5-26L11-11L27-9C31-8 32-4 29-2L17 9L21 25C22 29 18 31 15 29L0 21L-15 29C-18 31-22 29-21 25L-17 9L-29-2C-32-4-31-8-27-9L-11-11L-5-26C-4-28-2-30 0-30z",
    paint,
  );

export const alertSign = () =>
  path("M-16-88C-8-102 8-102 16-88L98 54C106 68 98 80 84 80H-84C-98 80-106 68-98 54z", sun) +
  path("M0-46V18", pen(ink, 17)) +
  circle(0, 48, 10, ink);

/**
 * All measures are fractions of the radius, so the proportions stay the same. A radius of 40 gives
 * a dial of radius 31.2, and hands that run from (0, -18.4) through the centre to (12.8, 8).
 */
export const clock = (radius: number, paint: string) =>
  circle(0, 0, radius, paint) +
  circle(0, 0, radius * 0.78, paper) +
  path(`M0 ${-radius * 0.46}V0L${radius * 0.32} ${radius * 0.2}`, pen(ink, radius * 0.13));

/** A face; `mood` ranges from sad (-1) to happy (1). */
export const face = (mood: number, paint = ink) =>
  circle(-20, -8, 6, paint) +
  circle(20, -8, 6, paint) +
  path(`M-16 ${18 - mood * 5}C-8 ${18 + mood * 8} 8 ${18 + mood * 8} 16 ${18 - mood * 5}`, pen(paint, 6));

export const drop = () => path("M0-14C10 0 12 6 8 12C4 17-4 17-8 12C-12 6-10 0 0-14z", tint(0.6));
