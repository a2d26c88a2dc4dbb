/*
 * Composes illustrations for empty lists, searches, loading and uploads. Each constant is a
 * complete SVG text, computed when the module is loaded, while `post` and `parcel` build objects
 * for one scene each. Positions given to `at` are on the canvas, and those inside a card or phone
 * are relative to its centre. Later arguments cover earlier ones.
 */
import { cloud, magnifier, phone } from "../objects/devices";
import { checkBadge, clock, heart, minusBadge, star, upBadge } from "../objects/marks";
import { calendar, cap, card, lines, openBook, picture } from "../objects/papers";
import { avatar, bubble, typing } from "../objects/people";
import { plant, scene, sparkle } from "../objects/setting";
import { at, brand, circle, coral, fill, mist, paper, path, pen, rect, steel, sun, tint } from "../shapes";

/**
 * The picture is 188 wide on a card of 220, which leaves a margin of 16. It ends at y 60, and the
 * text below starts at y 78.
 */
const post = () =>
  card(
    220,
    250,
    at(-78, -90, avatar(18, brand)),
    lines(-50, -99, [90, 56]),
    picture(-94, -52, 188, 112),
    lines(-94, 78, [150, 96]),
  );

/**
 * The second card comes first because the post lies over its left part.
 */
export const emptyFeed = scene(
  0,
  at(318, 246, card(190, 220, picture(-78, -90, 156, 90), lines(-78, 18, [140, 110, 64])), { turn: 9 }),
  at(222, 262, post(), { turn: -4 }),
  at(344, 156, circle(0, 0, 30, paper) + heart(coral), { size: 0.9 }),
  plant(408, 428, 0.95),
  sparkle(120, 110),
);

/**
 * Drawn from back to front: the dark inside, the two front faces that meet at x 0, and then the
 * open flaps. The flaps must follow the faces, because they hang over them.
 */
const parcel = () =>
  path("M-110-40L0-74L110-40L0-4z", fill("#c98a35")) +
  path("M-110-40L0-4V118L-110 82z", sun) +
  path("M110-40L0-4V118L110 82z", fill("#f2a93b")) +
  path("M-110-40L0-4L-34 34L-146-4z", fill("#ffd588")) +
  path("M110-40L0-4L34 34L146-4z", fill("#ffcd73")) +
  path("M-88 44L-48 57M-88 62L-64 70", pen(fill("#c98a35"), 6));

export const emptyProducts = scene(
  70,
  at(250, 308, parcel()),
  at(250, 176, cap(), { turn: -8, size: 0.92 }),
  path("M150 232C140 214 142 196 156 182M352 236C366 220 368 200 356 182", pen(brand, 5)),
  plant(414, 428, 0.9),
  sparkle(132, 132),
  sparkle(372, 122, 0.8, brand),
);

/**
 * The clock covers the calendar's lower right corner, so it has to come later.
 */
export const schedule = scene(
  140,
  at(236, 262, calendar(250, 230), { turn: -4 }),
  at(354, 344, clock(56, brand)),
  plant(104, 428, 0.85),
  sparkle(380, 138),
);

/**
 * The magnifier follows the card, so the page shows through its half-transparent lens.
 */
export const search = scene(
  40,
  at(
    220,
    250,
    card(
      230,
      240,
      lines(-90, -92, [120], steel),
      lines(-90, -60, [180, 150, 170]),
      picture(-90, 10, 180, 84),
    ),
  ),
  at(318, 280, magnifier(), { size: 1.15 }),
  sparkle(118, 118),
  plant(92, 428, 0.8),
);

export const bookmarks = scene(
  200,
  at(250, 290, openBook(), { size: 1.15 }),
  at(322, 196, path("M-24-62H24V52L0 32L-24 52z", coral)),
  at(170, 160, star(sun), { size: 0.9, turn: -12 }),
  plant(424, 428, 0.8),
  sparkle(246, 126, 1, brand),
);

/**
 * The arc has the ring's radius of 46 and centre (0, -26). It runs clockwise from the top to (-44,
 * -13), about 70 percent of the ring. The bar below is filled to 104 of 168 units.
 */
export const loading = scene(
  90,
  at(
    250,
    262,
    card(
      250,
      220,
      circle(0, -26, 46, pen(mist, 13)),
      path("M0-72A46 46 0 1 1-44-13", pen(brand, 13)),
      rect(-84, 58, 168, 14, 7, mist),
      rect(-84, 58, 104, 14, 7, brand),
    ),
  ),
  sparkle(392, 138),
  plant(414, 428, 0.85),
);

/**
 * The badge is inside the cloud's group, so both sizes apply to it: 1.1 times 1.55 is about 1.7.
 */
export const uploadingAttachment = scene(
  120,
  at(250, 220, cloud(paper) + at(0, 0, upBadge(brand), { size: 1.1 }), { size: 1.55 }),
  path("M202 330V372M250 322V392M298 330V366", pen(brand, 9)),
  sparkle(126, 134),
  sparkle(388, 150, 0.8),
);

/**
 * Here the badge is outside the cloud's group, so its size of 1.5 applies alone.
 */
export const cancelUploading = scene(
  220,
  at(250, 226, cloud(paper), { size: 1.55 }),
  at(250, 238, minusBadge(), { size: 1.5 }),
  path("M202 340V352M250 334V350M298 340V352", pen(steel, 9)),
  sparkle(126, 134, 1, brand),
);

export const noReply = scene(
  20,
  at(204, 206, bubble(210, 116, -1, paper, typing(steel))),
  at(300, 320, bubble(190, 96, 1, brand, typing(paper))),
  at(346, 158, clock(40, sun)),
  plant(98, 428, 0.8),
);

/**
 * The rows start at y 14, 48 and 82 and are 24 high, which leaves gaps of 10. The last one ends at
 * y 106, above the screen's lower edge at 140.
 */
export const customFieldsSuccess = scene(
  160,
  at(
    246,
    262,
    phone(
      at(0, -66, avatar(34, brand)),
      lines(-44, -14, [88], steel),
      [18, 52, 86].map((y) => rect(-54, y - 4, 108, 24, 8, tint(0.14))).join(""),
    ),
    { size: 0.98 },
  ),
  at(334, 190, checkBadge(), { size: 1.45 }),
  sparkle(138, 152),
  sparkle(376, 284, 0.8, brand),
  plant(412, 428, 0.85),
);
