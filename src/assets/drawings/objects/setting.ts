/*
 * Provides the common background and the decoration of the illustrations. `scene` puts the
 * background behind the shapes it receives, whose positions are on the 500 by 500 canvas.
 */
import { at, brand, circle, drawing, ellipse, fill, path, pen, sun, tint } from "../shapes";

const SPARKLE =
  "M0-14C1.6-3.6 3.6-1.6 14 0C3.6 1.6 1.6 3.6 0 14C-1.6 3.6-3.6 1.6-14 0C-3.6-1.6-1.6-3.6 0-14z";
/**
 * Drawn roughly around the origin, so that `turn` in `scene` changes its outline without moving it
 * far away.
 */
const BLOB =
  "M-190-6C-196-98-122-176-26-180C40-183 78-158 122-128C172-94 202-42 194 26C186 98 132 160 50 172C-22 182-62 158-108 132C-156 104-186 62-190-6z";

export const sparkle = (x: number, y: number, size = 1, paint = sun) =>
  at(x, y, path(SPARKLE, paint), { size });

const dots = () =>
  circle(62, 168, 7, tint(0.45)) +
  circle(452, 214, 8, tint(0.3)) +
  circle(404, 92, 5, brand) +
  at(50, 318, path("M-9 0H9M0-9V9", pen(brand, 4)));

/**
 * Creates an illustration from the given shapes. Behind them, every illustration has a soft shape in the brand's
 * colour, a shadow on the ground, and a few dots.
 */
export const scene = (turn: number, ...shapes: string[]) =>
  drawing(
    at(250, 240, path(BLOB, tint(0.14)), { turn }),
    ellipse(250, 428, 150, 11, fill("#8f9bb3", 0.25)),
    dots(),
    ...shapes,
  );

/**
 * The leaf grows upwards from the origin, so turning it fans it out from its base.
 */
const LEAF = "M0 0C-22-22-22-62 0-88C22-62 22-22 0 0z";

/**
 * The point (x, y) is the middle of the pot's bottom. Scenes pass a `y` of 428, the height of the
 * ground shadow. The pot follows the leaves and hides their lower ends.
 */
export const plant = (x: number, y: number, size = 1) =>
  at(
    x,
    y,
    at(0, -40, path(LEAF, tint(0.55)), { turn: -38 }) +
      at(0, -40, path(LEAF, brand), { turn: 34 }) +
      at(0, -40, path(LEAF, fill("#3ccf9e")), { turn: -2, size: 1.12 }) +
      path("M0-40V-118", pen(fill("#2fb688"), 3)) +
      path("M-30-46H30L23-6C22-2 19 0 15 0H-15C-19 0-22-2-23-6z", fill("#ffffff")) +
      path("M-30-46H30L27.500-32H-27.500z", fill("#d5ddec")),
    { size },
  );
