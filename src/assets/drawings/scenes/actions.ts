/*
 * Composes illustrations about actions such as paying, signing in and deleting. The constants are
 * computed once, when the module is loaded, and each holds a complete SVG text. Objects drawn
 * around their own origin are placed on the canvas with `at`, and shapes inside `phone` or `card`
 * use that object's coordinates. Arguments run from back to front.
 */
import { creditCard, phone } from "../objects/devices";
import { alertSign, checkBadge, crossBadge, lockBadge, minusBadge, star, upBadge } from "../objects/marks";
import { card, lines, paperclip, picture } from "../objects/papers";
import { avatar, bubble, textIn } from "../objects/people";
import { plant, scene, sparkle } from "../objects/setting";
import {
  at,
  brand,
  circle,
  fill,
  ink,
  mist,
  paper,
  path,
  pen,
  rect,
  slate,
  steel,
  sun,
  tint,
} from "../shapes";

const bin = () =>
  path("M-74-70H74L60 76C59 86 51 92 42 92H-42C-51 92-59 86-60 76z", brand) +
  path("M-30-42L-24 64M0-42V64M30-42L24 64", pen(fill("#ffffff"), 7)) +
  rect(-86, -86, 172, 24, 12, slate);

export const discard = scene(
  30,
  at(196, 176, card(118, 140, lines(-42, -48, [84, 60, 76, 40])), { turn: -14 }),
  at(306, 166, card(104, 120, picture(-38, -44, 76, 50), lines(-38, 20, [70, 40])), { turn: 12 }),
  at(250, 334, bin()),
  sparkle(402, 136),
  plant(402, 428, 0.85),
);

/**
 * The phone's contents are 104 units wide from x -52, which leaves 18 units on both sides of the
 * screen. The credit card follows the phone because it covers the phone's right edge.
 */
export const mobilePayment = scene(
  110,
  at(
    222,
    262,
    phone(
      rect(-52, -108, 104, 66, 12, tint(0.2)),
      path("M-14-86L14-75L-14-64z", brand),
      lines(-52, -24, [104, 70]),
      lines(-52, 38, [46], steel),
      rect(-52, 84, 104, 32, 16, brand),
      path("M-16 100H16", pen(paper, 6)),
    ),
  ),
  at(330, 294, creditCard(brand), { turn: -10, size: 1.08 }),
  at(352, 184, lockBadge(fill("#3ccf9e"))),
  sparkle(124, 132),
);

export const warning = scene(
  60,
  at(250, 268, alertSign(), { size: 1.42 }),
  at(116, 216, circle(0, 0, 16, paper) + circle(0, 0, 9, brand)),
  plant(414, 428, 0.85),
  sparkle(380, 134, 1, brand),
);

/**
 * The badge comes after the upper bubble because it lies across that bubble's right edge at x 316.
 */
export const inboxCleanup = scene(
  180,
  at(216, 196, bubble(200, 108, -1, paper, textIn(mist, [140, 104, 60], -70, -22))),
  at(286, 312, bubble(196, 100, 1, brand, textIn(paper, [130, 84], -66, -10))),
  at(334, 172, minusBadge(), { size: 1.3 }),
  plant(98, 428, 0.85),
  sparkle(122, 126),
);

export const missedChances = scene(
  250,
  at(
    244,
    258,
    card(200, 246, lines(-74, -94, [90], steel), picture(-74, -64, 148, 90), lines(-74, 48, [148, 120, 70])),
    { turn: -5 },
  ),
  at(188, 142, paperclip(), { turn: -16, size: 1.15 }),
  at(338, 330, crossBadge(), { size: 1.45 }),
  sparkle(374, 150),
  plant(100, 428, 0.8),
);

/**
 * The bars stand on y 404 and grow by 46 units per step: 48, 94 and 140 high. They are joined
 * because `scene` takes strings.
 */
export const upgrade = scene(
  15,
  at(236, 262, phone(at(0, -30, upBadge(brand), { size: 1.5 }), lines(-44, 52, [88, 60]))),
  [0, 1, 2].map((step) => path(`M${338 + step * 32} 404V${356 - step * 46}`, pen(brand, 20))).join(""),
  sparkle(362, 176),
  plant(104, 428, 0.85),
);

/**
 * The four strokes in the second field are 2 units long and 8 wide, so they look like the dots of
 * a hidden password.
 */
export const LoginRafiki = scene(
  75,
  at(
    238,
    262,
    phone(
      at(0, -70, avatar(32, brand)),
      rect(-52, -18, 104, 28, 8, mist),
      rect(-52, 22, 104, 28, 8, mist),
      path("M-38 36H-36M-22 36H-20M-6 36H-4M10 36H12", pen(ink, 8)),
      rect(-52, 70, 104, 32, 16, brand),
    ),
  ),
  at(340, 250, lockBadge(sun), { size: 1.4 }),
  plant(408, 428, 0.9),
  sparkle(134, 142),
);

/**
 * The stars are 46 units apart, from x -92 to 92, and so centred on the card. Places 0 to 3 are
 * yellow and place 4 is grey, a rating of four out of five.
 */
export const feedBack = scene(
  130,
  at(
    250,
    236,
    card(
      270,
      170,
      at(-94, -38, avatar(24, brand)),
      lines(-58, -50, [110, 70]),
      [0, 1, 2, 3, 4]
        .map((place) => at(-92 + place * 46, 36, star(place < 4 ? sun : mist), { size: 0.66 }))
        .join(""),
    ),
  ),
  at(338, 348, checkBadge(), { size: 1.25 }),
  plant(112, 428, 0.85),
  sparkle(394, 130),
);
