/*
 * Draws the app's default pictures as SVG: small icons, wide covers, a profile picture, a gift and
 * some ready-made drawings. Covers are layered from a gradient, faint circles and shapes shared
 * with the app's drawings. Covers, gift and drawings then pass through a colour replacement, while
 * the icons and the profile keep their colours. This module only builds the records and writes no
 * image files.
 */
import * as drawings from "../../../src/assets/drawings";
import { window } from "../../../src/assets/drawings/objects/devices";
import { clock } from "../../../src/assets/drawings/objects/marks";
import { cap, card, lines, openBook } from "../../../src/assets/drawings/objects/papers";
import {
  at,
  brand,
  circle,
  coral,
  fill,
  paper,
  path,
  pen,
  rect,
  steel,
  sun,
} from "../../../src/assets/drawings/shapes";
import { familyOutline } from "../glyphs";
import { type Picture, picture } from "./picture";

const GRID = [256, 256];
const WIDE = [640, 360];

/**
 * The outline fills the picture's whole grid, so the icon keeps the margins that it has in the
 * family.
 */
const glyph = (file: string, outline: string, colour: string) =>
  picture(file, [96, 96], GRID, path(familyOutline(outline), fill(colour)));

const glyphs = [
  glyph("images/star-outline.png", "star", "#ffb020"),
  glyph("images/star.png", "star-fill", "#ffb020"),
  glyph("images/star-half.png", "star-half-fill", "#ffb020"),
  glyph("images/visible.png", "eye", "#8f9bb3"),
  glyph("images/invisible.png", "eye-slash", "#8f9bb3"),
  glyph("icons/Attachment.png", "paperclip", "#222b45"),
  glyph("icons/Ellipsis.png", "dots-three-vertical-bold", "#222b45"),
  glyph("icons/AttachmentDark.png", "paperclip", "#ffffff"),
  glyph("icons/EllipsisDark.png", "dots-three-vertical-bold", "#ffffff"),
];

/** Replaces a picture's blue with a neutral colour, because every school's app contains the picture. */
const inNeutralColour = (svg: string) => svg.replaceAll("#407BFF", "#5b6b8c");

/**
 * The sizes here are fixed to `WIDE` and must change with it. Both circles reach past the edges,
 * where the view box cuts them off: the first one ends at x = 590 + 130 = 720, outside the width
 * of 640.
 */
const backdrop = (from: string, to: string) =>
  `<defs><linearGradient id="b" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><rect width="640" height="360" fill="url(#b)"/>` +
  circle(590, 20, 130, fill("#ffffff", 0.07)) +
  circle(40, 350, 170, fill("#ffffff", 0.06));

/** Neutral covers for products without a picture. */
const cover = (file: string, from: string, to: string, ...shapes: string[]) =>
  picture(file, WIDE, WIDE, backdrop(from, to), ...shapes);

/**
 * The rings fade outwards. Their opacities are 0.5, 0.36 and about 0.22, so a fourth ring would
 * have only about 0.08, and a fifth would fall below zero.
 */
const waves = [70, 105, 140]
  .map((radius, index) =>
    circle(320, 180, radius, `fill:none;stroke:#ffffff;stroke-width:5;opacity:${0.5 - index * 0.14}`),
  )
  .join("");

const dim = fill("#ffffff", 0.22);
/**
 * The sheet and the page are drawn around the origin, hence the negative coordinates of their
 * lines. `at` moves them into place, which lets the PDF cover use one sheet twice with different
 * turns.
 */
const sheet = card(150, 196, lines(-52, -66, [70, 104, 104, 84, 104, 104, 60], steel));
const page = window(250, 176, lines(-100, -40, [120, 200, 200, 160, 180], steel));
/**
 * Each bar is centred on y = 180, half of the cover's height: the bar of 168 runs from 96 to 264.
 * A step of 27 with a width of 14 leaves gaps of 13, and the eleven bars reach from x = 173 to
 * 457.
 */
const sound = [46, 92, 140, 104, 164, 120, 168, 96, 142, 70, 38]
  .map((height, index) => rect(173 + index * 27, 180 - height / 2, 14, height, 7, dim))
  .join("");

/** Backgrounds for the button that opens or plays a lesson. */
const behindLessons = [
  cover("playerImages/video-type-default-bg.png", "#33405f", "#1b2339"),
  cover(
    "playerImages/pdf-type-default-bg.png",
    "#6b4450",
    "#33202c",
    at(300, 186, sheet, { turn: -7 }),
    at(338, 180, sheet, { turn: 5 }),
  ),
  cover("playerImages/html-type-default-bg.png", "#2f5560", "#172d36", at(320, 180, page)),
  cover("playerImages/audiothumbnail.png", "#4a3f6b", "#251f3b", sound),
];

/**
 * Shapes are painted in the order of the arguments. On the alert background, the small paper
 * circle must follow the coral one, or it would be hidden.
 */
const covers = [
  cover("images/defaultFeatured.png", "#dfe6f5", "#b9c6e2", at(320, 186, openBook(), { size: 0.95 })),
  cover(
    "images/defaultAlertBackground.png",
    "#43538a",
    "#283255",
    waves,
    circle(320, 180, 40, coral),
    circle(320, 180, 15, paper),
  ),
  cover("images/defaultRecentEntity.png", "#dfe6f5", "#b9c6e2", at(320, 180, clock(72, brand))),
  cover("images/categoryCardDefault.png", "#e7e4fb", "#c5c9ee", at(320, 178, cap(), { size: 1.05 })),
  ...behindLessons,
];

/**
 * JPEG has no transparency, so the first rectangle covers the whole canvas. The shoulders end at y
 * = 256, flush with the lower edge.
 */
const profile = picture(
  "images/defaultProfile.jpeg",
  [256, 256],
  GRID,
  rect(0, 0, 256, 256, 0, fill("#d5deef")),
  circle(128, 102, 46, paper),
  path("M30 256C34 196 76 168 128 168S222 196 226 256z", paper),
);

/**
 * The lid is drawn twice at the same place, and the translucent white on top makes it lighter than
 * the box. The ribbon must come after both to run across them. It spans 140 to 180, so its middle,
 * 160, is also the middle of the bow.
 */
const gift = picture(
  "images/gift.png",
  [320, 320],
  [320, 320],
  rect(50, 130, 220, 160, 14, brand),
  rect(36, 96, 248, 54, 12, brand),
  rect(36, 96, 248, 54, 12, fill("#ffffff", 0.25)),
  rect(140, 96, 40, 194, 0, sun),
  path(
    "M160 94C120 92 84 74 96 46C108 22 148 44 160 94C172 44 212 22 224 46C236 74 200 92 160 94z",
    pen(sun, 15),
  ),
);

/**
 * The drawing must start its root element with `<svg ` and have no width or height of its own,
 * because a repeated attribute is invalid XML. `replace` with a string changes only the first
 * match, so nested elements keep their size.
 */
const fromDrawing = (file: string, svg: string): Picture => ({
  file,
  width: 500,
  height: 500,
  svg: inNeutralColour(svg).replace("<svg ", '<svg width="500" height="500" '),
});

/**
 * The replacement runs on the finished SVG, so it also reaches colours that come from the shared
 * shapes. It matches upper case only: the same blue written in lower case would stay. The spread
 * makes new records and leaves those in `covers` unchanged.
 */
export const defaultPictures = [
  ...glyphs,
  ...[...covers, gift].map((each) => ({ ...each, svg: inNeutralColour(each.svg) })),
  profile,
  fromDrawing("images/Ok-rafiki.png", drawings.customFieldsSuccess),
  fromDrawing("errorIcons/errorstatessubmission.png", drawings.noReply),
  fromDrawing("emptyScreen/loadingDashboard.png", drawings.loading),
];
