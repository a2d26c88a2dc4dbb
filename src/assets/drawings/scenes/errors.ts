/*
 * Composes illustrations for failures, loading and success from strings of SVG shapes, once, when
 * the module loads. SVG paints later shapes over earlier ones, so the order of arguments and of
 * `+` decides what covers what. `bug`, `rack` and `rocket` draw around their own origin, and `at`
 * then moves, turns and scales them into place.
 */
import { cloud, magnifier, server, window } from "../objects/devices";
import { alertSign, clock, crossBadge, drop, face } from "../objects/marks";
import { card, lines } from "../objects/papers";
import { plant, scene, sparkle } from "../objects/setting";
import {
  at,
  brand,
  circle,
  coral,
  ellipse,
  fill,
  ink,
  mint,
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

export const commonError = scene(
  35,
  at(250, 258, window(290, 220, at(0, 16, circle(0, 0, 62, tint(0.18)) + face(-1), { size: 1.05 }))),
  at(372, 342, alertSign(), { size: 0.5 }),
  plant(108, 428, 0.85),
  sparkle(132, 128, 1, brand),
);

/**
 * The stripe comes last, because the coral ellipse would cover it. It runs from y = -22 to 36,
 * within the ellipse's -25 to 37.
 */
const bug = () =>
  path(
    "M-22-14L-42-26M-24 4H-46M-22 20L-40 34M22-14L42-26M24 4H46M22 20L40 34M-8-34L-16-48M8-34L16-48",
    pen(ink, 5),
  ) +
  circle(0, -26, 15, ink) +
  ellipse(0, 6, 25, 31, coral) +
  path("M0-22V36", pen(ink, 4));

/**
 * The rows alternate between x = -120 and -94 and step down by 36, so row 1 is at (-94, -22) and
 * passes 66 to `lines`. Nested sizes multiply: the bug's 0.72 within the magnifier's 1.25 gives
 * 0.9.
 */
export const bugfixing = scene(
  95,
  at(
    232,
    250,
    window(
      290,
      230,
      [0, 1, 2, 3]
        .map((row) =>
          lines(-120 + (row % 2) * 26, -58 + row * 36, [44 + row * 22], row === 1 ? fill("#9db9ff") : mist),
        )
        .join(""),
    ),
  ),
  at(314, 292, magnifier() + at(0, 2, bug(), { size: 0.72 }), { size: 1.25 }),
  plant(108, 428, 0.8),
);

export const errorBadRequest = scene(
  145,
  at(
    246,
    254,
    card(
      210,
      250,
      lines(-76, -92, [100], steel),
      lines(-76, -58, [152, 130, 146, 84]),
      lines(-76, 38, [110, 60], fill("#ffd9d3")),
    ),
  ),
  at(340, 316, crossBadge(), { size: 1.6 }),
  sparkle(372, 142),
  plant(104, 428, 0.85),
);

const rack = (light: string) => at(0, -78, server(mint)) + server(light) + at(0, 78, server(mint));

export const erroGatewayTimeout = scene(
  195,
  at(226, 292, rack(sun), { size: 1.1 }),
  at(352, 192, clock(58, brand)),
  plant(402, 428, 0.85),
  sparkle(118, 142),
);

export const internalServerError = scene(
  245,
  at(232, 292, rack(coral), { size: 1.1 }),
  at(352, 206, alertSign(), { size: 0.72 }),
  plant(406, 428, 0.85),
  sparkle(116, 140, 1, brand),
);

export const feelingBlue = scene(
  285,
  at(250, 218, cloud(paper) + at(2, 6, face(-1), { size: 0.8 }), { size: 1.6 }),
  [
    [178, 338],
    [226, 366],
    [274, 338],
    [322, 366],
  ]
    .map(([x, y]) => at(x, y, drop(), { size: 1.3 }))
    .join(""),
  sparkle(128, 134, 0.8),
);

/**
 * The steel bar must stay last: it spans y = 70 to 86 and covers the seam at y = 84, where the
 * body meets the flame.
 */
const rocket = () =>
  path("M-26 84C-22 118-8 134 0 150C8 134 22 118 26 84z", sun) +
  path("M-44 20C-78 40-82 74-76 96L-36 74zM44 20C78 40 82 74 76 96L36 74z", brand) +
  path("M0-130C44-92 58-24 38 84H-38C-58-24-44-92 0-130z", paper) +
  path("M0-130C22-111 36-84 43-52H-43C-36-84-22-111 0-130z", brand) +
  circle(0, -8, 21, ink) +
  circle(0, -8, 13, fill("#9db9ff")) +
  rect(-40, 70, 80, 16, 6, steel);

export const fastLoading = scene(
  325,
  at(256, 236, rocket(), { turn: 32, size: 1.12 }),
  path("M112 268L160 236M132 344L176 312M212 396L240 372", pen(brand, 8)),
  sparkle(140, 140),
  sparkle(400, 300, 0.8, brand),
);

/**
 * The mountains need the same outline twice, because `pen` sets `fill:none`: the first path fills
 * the area, and the second adds a stroke whose round joins soften the peaks.
 */
export const finishLine = scene(
  65,
  path("M78 420L196 214L266 326L318 250L424 420z", brand) +
    path("M78 420L196 214L266 326L318 250L424 420z", pen(brand, 12)),
  path("M196 210L158 272L182 262L200 282L222 258L232 268z", paper),
  path("M318 246L294 281L312 276L326 290L344 284z", paper),
  path("M196 212V112", pen(slate, 8)),
  path("M198 112C226 96 246 128 280 112V164C246 180 226 148 198 164z", coral),
  sparkle(352, 148),
);
