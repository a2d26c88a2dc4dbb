/*
 * Draws paper objects and things for study as SVG text. `card` is the base for `calendar` and for
 * many scenes, which lay `lines` and `picture` on it in coordinates relative to the card's centre.
 * Shapes are joined from back to front, so a changed order would hide parts.
 */
import { at, brand, circle, fill, mist, paper, path, pen, rect, slate, steel, sun, tint } from "../shapes";

/** A white card with a soft shadow, centred at the origin. */
export const card = (width: number, height: number, ...shapes: string[]) =>
  rect(-width / 2 + 6, -height / 2 + 12, width - 12, height, 16, tint(0.18)) +
  rect(-width / 2, -height / 2, width, height, 16, paper) +
  shapes.join("");

/** Bars that represent lines of text, with the given widths. */
export const lines = (x: number, y: number, widths: number[], paint = mist, gap = 20) =>
  widths.map((width, index) => rect(x, y + index * gap, width, 9, 4.5, paint)).join("");

/**
 * Unlike the objects centred at the origin, this one takes its top left corner, as `lines` does.
 */
export const picture = (x: number, y: number, width: number, height: number) => {
  const floor = y + height;
  // Takes fractions of the picture's size. In a picture of 100 by 100 at (0, 0), `peak(0.18, 0.7,
  // 0.38)` has its base from x 18 to 70 and its tip at (44, 38).
  const peak = (from: number, to: number, top: number) =>
    `M${x + width * from} ${floor}L${x + width * ((from + to) / 2)} ${y + height * top}L${x + width * to} ${floor}z`;
  return (
    rect(x, y, width, height, 10, tint(0.2)) +
    circle(x + width * 0.22, y + height * 0.3, height * 0.12, sun) +
    path(peak(0.18, 0.7, 0.38), tint(0.55)) +
    path(peak(0.46, 0.94, 0.22), brand)
  );
};

export const paperclip = () =>
  path("M18-20V26C18 50-18 50-18 26V-30C-18-46 6-46 6-30V22C6 30-6 30-6 22V-16", pen(slate, 7));

const RING = pen(slate, 7);

export const calendar = (width = 230, height = 210) => {
  const [left, top] = [-width / 2, -height / 2];
  // Places 15 squares in three rows of five. Day 8 is in column 3 of row 1, which is (36, 21) at
  // the default size. The distances are fixed, so the grid takes 199 units of width and 175 of
  // height from the top left corner, whatever size is passed.
  const days = Array.from({ length: 15 }, (_, day) => {
    const [x, y] = [left + 40 + (day % 5) * 37, top + 88 + Math.floor(day / 5) * 38];
    return rect(x - 11, y - 11, 22, 22, 7, day === 8 ? brand : day < 3 ? fill("#f1f4fa") : mist);
  });
  return (
    card(width, height) +
    path(
      `M${left} ${top + 54}V${top + 16}C${left} ${top + 6} ${left + 6} ${top} ${left + 16} ${top}H${-left - 16}C${-left - 6} ${top} ${-left} ${top + 6} ${-left} ${top + 16}V${top + 54}z`,
      brand,
    ) +
    path(`M${left + 52} ${top - 14}V${top + 16}M${-left - 52} ${top - 14}V${top + 16}`, RING) +
    days.join("")
  );
};

/**
 * The cover comes first, so that it shows only as an edge around the two pages.
 */
export const openBook = () =>
  path("M-132-62V70C-88 58-36 62 0 84C36 62 88 58 132 70V-62z", brand) +
  path("M0 68C-34 44-78 40-120 50V-78C-78-88-34-84 0-60z", paper) +
  path("M0 68C34 44 78 40 120 50V-78C78-88 34-84 0-60z", fill("#f1f4fa")) +
  path("M-98-48C-74-52-46-48-22-38M-98-22C-74-26-46-22-22-12M-98 4C-74 0-46 4-22 14", pen(mist, 8)) +
  path("M98-48C74-52 46-48 22-38M98-22C74-26 46-22 22-12", pen(steel, 8));

export const cap = () =>
  path("M-58 8V46C-30 68 30 68 58 46V8z", fill("#3e4c72")) +
  path("M0-52L112-6L0 40L-112-6z", slate) +
  path("M0-6L84 8V52", pen(sun, 5)) +
  path("M84 46L75 74H93z", sun) +
  circle(0, -6, 6, sun);

/**
 * The band and the seal come last because they lie across the rolled paper.
 */
export const diploma = () =>
  rect(-74, -22, 148, 44, 8, paper) +
  path("M-74-14C-86-14-86 14-74 14M74-14C86-14 86 14 74 14", pen(steel, 5)) +
  rect(-14, -22, 28, 44, 0, brand) +
  at(0, 0, circle(0, 0, 15, sun) + circle(0, 0, 7, paper));
