/*
 * Composes illustrations about conversation, approval and learning, each a complete SVG text that
 * is computed when the module is loaded. Shared objects supply the people, hearts and papers,
 * while objects needed by a single scene are defined beside it. Arguments run from back to front,
 * so whatever overlaps must come later.
 */
import { heart, star, upBadge } from "../objects/marks";
import { cap, card, diploma, lines, openBook } from "../objects/papers";
import { avatar, bubble, textIn, typing } from "../objects/people";
import { plant, scene, sparkle } from "../objects/setting";
import {
  at,
  brand,
  circle,
  coral,
  fill,
  ink,
  mint,
  mist,
  paper,
  path,
  pen,
  rect,
  sun,
  tint,
} from "../shapes";

export const workChat = scene(
  50,
  at(214, 190, bubble(226, 120, -1, paper, textIn(mist, [150, 170, 90], -82, -24))),
  at(300, 318, bubble(206, 104, 1, brand, typing(paper))),
  at(104, 284, avatar(32, sun)),
  at(424, 390, avatar(32, mint)),
  sparkle(370, 138),
);

/**
 * The middle avatar lies over its neighbours: its paper disc starts at x 178, while the left
 * avatar ends at x 198. The disc is 8 units larger than the avatar and keeps the colours apart.
 */
export const groupChat = scene(
  100,
  at(250, 172, bubble(210, 104, -1, paper, textIn(mist, [140, 96], -70, -10))),
  at(146, 334, avatar(52, sun)),
  at(354, 334, avatar(52, mint)),
  at(250, 344, circle(0, 0, 72, paper) + avatar(64, brand)),
  at(366, 156, heart(coral), { size: 0.8 }),
  sparkle(116, 150),
);

export const Likes = scene(
  150,
  at(250, 256, bubble(220, 176, -1, paper, at(0, 2, heart(coral), { size: 1.8 }))),
  at(368, 178, heart(brand), { size: 0.8, turn: 14 }),
  at(124, 176, heart(sun), { size: 0.6, turn: -14 }),
  at(362, 330, heart(tint(0.5)), { size: 0.7, turn: -8 }),
  plant(416, 428, 0.75),
);

export const upvote = scene(
  240,
  at(250, 250, card(210, 220, lines(-76, -78, [152, 110]), at(0, 30, upBadge(brand), { size: 1.6 }))),
  at(364, 306, avatar(30, sun)),
  at(136, 322, avatar(30, mint)),
  sparkle(376, 152),
);

/**
 * The tails start at y 36, inside the medal's radius of 74, so the medal must be drawn after them
 * to hide their upper ends.
 */
const ribbon =
  path("M-46 36L-62 118L-34 104L-14 126L6 52z", coral) +
  path("M46 36L62 118L34 104L14 126L-6 52z", fill("#f2695a"));

/**
 * The medal is one group, so its size of 1.25 applies to the ribbon, the discs and the star
 * together. The loose strips alternate by index: mint for 0 and 2, brand for 1 and 3.
 */
export const enthusiastic = scene(
  80,
  at(
    250,
    226,
    ribbon + circle(0, 0, 74, sun) + circle(0, 0, 56, paper) + at(0, 2, star(brand), { size: 1.2 }),
    {
      size: 1.25,
    },
  ),
  [
    [120, 200, 20],
    [386, 176, -30],
    [150, 318, 60],
    [366, 300, 15],
  ]
    .map(([x, y, turn], index) => at(x, y, rect(-12, -5, 24, 10, 5, index % 2 ? brand : mint), { turn }))
    .join(""),
  sparkle(352, 112),
  sparkle(148, 124, 0.8, brand),
);

export const bookLover = scene(
  210,
  at(250, 316, openBook(), { size: 1.12 }),
  at(250, 186, heart(coral), { size: 1.35 }),
  at(164, 176, heart(brand), { size: 0.55, turn: -16 }),
  at(338, 170, heart(sun), { size: 0.55, turn: 16 }),
  plant(424, 428, 0.75),
);

/**
 * The grid is drawn with a pen instead of a fill, so the disc stays visible between the lines.
 */
const globe = () =>
  circle(0, 0, 92, brand) +
  path("M-92 0H92M0-92V92M-78-46H78M-78 46H78", pen(fill("#ffffff"), 5)) +
  path("M0-92C-52-40-52 40 0 92C52 40 52-40 0-92z", pen(fill("#ffffff"), 5));

const letterA = path("M-20 22L0-24L20 22M-12 7H12", pen(ink, 7));

/**
 * The left bubble has side 1 and the right one side -1, so both tails point inwards to the globe.
 */
export const learningLanguage = scene(
  5,
  at(250, 282, globe(), { size: 1.12 }),
  at(156, 162, bubble(108, 82, 1, paper, letterA)),
  at(
    356,
    170,
    bubble(
      100,
      78,
      -1,
      sun,
      path("M-22-10H22M0-24V-10M14-10C8 8-6 18-20 22M-12-2C-4 12 8 20 20 22", pen(ink, 6)),
    ),
  ),
  plant(418, 428, 0.7),
);

export const gradution = scene(
  170,
  at(250, 210, cap(), { size: 1.4 }),
  at(250, 366, diploma(), { turn: -6, size: 1.25 }),
  sparkle(118, 130),
  sparkle(392, 126, 0.9, brand),
  plant(420, 428, 0.7),
);
