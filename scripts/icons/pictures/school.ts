import { at, circle, fill, path, pen } from "../../../src/assets/drawings/shapes";
import { inProject, readSchoolBuild, warnOfMissingValues } from "../../lib/schoolBuild";
import { picture } from "./picture";

// Throws if the school's colours are invalid. Existing pictures are not redrawn, so wrong colours would stay.
const school = readSchoolBuild(undefined, { isDrawn: true });
warnOfMissingValues(school);
const { values: build, files } = school;
const main: string = build.primaryColor;
const light = "#ffffff";

const channels = (color: string) =>
  [1, 3, 5].map((start) => Number.parseInt(color.slice(start, start + 2), 16));

const shade = (share: number, color = main) =>
  `#${channels(color)
    .map((part) => Math.round(share > 0 ? part + (255 - part) * share : part * (1 + share)))
    .map((part) => part.toString(16).padStart(2, "0"))
    .join("")}`;

/** The luminance of a colour, from 0 to 1. */
const lightOf = (color: string) => {
  const [red, green, blue] = channels(color).map((part) => (part / 255) ** 2.2);
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
};

/** The colour of the drawn scenery behind white text: the school's main colour, or a darker shade if it is light. */
const evening = (color: string): string => (lightOf(color) > 0.3 ? evening(shade(-0.1, color)) : color);
const land = (share: number) => shade(share, evening(main));

/** An open book with a light rising from it. */
const mark = (pages: string, glow: string, spine = main) =>
  path(
    "M0 70C-34 44-84 38-124 46V-40C-84-48-34-42 0-16C34-42 84-48 124-40V46C84 38 34 44 0 70z",
    fill(pages),
  ) +
  path("M0-12V66", pen(fill(spine), 8)) +
  circle(0, -74, 25, fill(glow)) +
  path("M0-124V-138M-46-106L-56-116M46-106L56-116M-62-70H-76M62-70H76", pen(fill(glow), 11));

const tile = (radius: number, from: string, to: string) =>
  `<defs><linearGradient id="tile" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><rect width="512" height="512" rx="${radius}" fill="url(#tile)"/>`;

const GLOW = "#ffc24b";
const square = [512, 512];
const colourTile = (radius: number) => tile(radius, shade(0.12), shade(-0.25));
const on: string = build.onPrimaryColor;
const glowOn = Math.abs(lightOf(main) - lightOf(GLOW)) > 0.25 ? GLOW : on;
const placed = (size: number) => at(256, 290, mark(on, glowOn), { size });

const hill = (top: number, paint: string, [width, height]: number[]) =>
  path(
    `M0 ${top}C${width * 0.2} ${top - 70} ${width * 0.34} ${top - 60} ${width * 0.52} ${top}S${width * 0.86} ${top + 50} ${width} ${top - 40}V${height}H0z`,
    paint,
  );

const sky = ([width, height]: number[]) =>
  `<defs><linearGradient id="sky" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${land(-0.35)}"/><stop offset="1" stop-color="${land(0.22)}"/></linearGradient></defs><rect width="${width}" height="${height}" fill="url(#sky)"/>`;

const rings = (x: number, y: number, radius: number) =>
  [1, 1.55, 2.2].map((step, index) => circle(x, y, radius * step, fill(GLOW, 0.2 - index * 0.06))).join("") +
  circle(x, y, radius * 0.62, fill(GLOW));

const stars = (places: number[][]) =>
  places.map(([x, y, radius]) => circle(x, y, radius, fill(light, 0.55))).join("");

const portrait = [720, 1280];
const wide = [1024, 505];

/** The pictures of a school's build. Their names are the keys of `files` in the school's JSON file. */
const pictures = [
  picture("icon", [1024, 1024], square, colourTile(0), placed(1.25)),
  picture("adaptiveIcon", [1024, 1024], square, placed(0.95)),
  // The icon is an open book. Its spine is left out, because Android draws the whole icon in a single colour.
  picture("notificationIcon", [96, 96], square, at(256, 300, mark(light, light, "none"), { size: 1.5 })),
  picture("splash", [1024, 1024], square, at(256, 290, mark(main, GLOW), { size: 1 })),
  picture("darkSplash", [1024, 1024], square, at(256, 290, mark(light, GLOW), { size: 1 })),
  picture("favicon", [64, 64], square, colourTile(116), placed(1.5)),
  picture("logo", [384, 384], square, colourTile(112), placed(1.35)),
  picture(
    "greylogo",
    [384, 384],
    square,
    at(256, 290, mark("#a3adbf", "#a3adbf", "#7d8796"), { size: 1.35 }),
  ),
  picture(
    "loginbackground",
    portrait,
    portrait,
    sky(portrait),
    stars([
      [96, 150, 4],
      [210, 84, 3],
      [560, 120, 4],
      [640, 260, 3],
      [72, 330, 3],
      [420, 70, 2],
    ]),
    rings(360, 420, 96),
    hill(560, fill(land(0.08)), portrait),
    at(
      360,
      560,
      path(
        "M0 62C-44 30-116 22-176 32V-44C-116-54-44-46 0-14C44-46 116-54 176-44V32C116 22 44 30 0 62z",
        fill(light),
      ) + path("M0-10V58", pen(fill(land(0.4)), 6)),
      { size: 1.15 },
    ),
    hill(690, fill(land(-0.12)), portrait),
    hill(800, fill(land(-0.34)), portrait),
  ),
  // The page about the school shows the logo over this picture's lower edge. In wide windows, only the middle of the
  // picture is visible.
  picture(
    "featuregraphics",
    wide,
    wide,
    sky(wide),
    stars([
      [120, 90, 4],
      [250, 50, 3],
      [760, 70, 4],
      [900, 130, 3],
      [660, 40, 2],
      [70, 190, 3],
    ]),
    rings(512, 152, 62),
    hill(290, fill(land(0.08)), wide),
    at(
      512,
      237,
      path(
        "M0 62C-44 30-116 22-176 32V-44C-116-54-44-46 0-14C44-46 116-54 176-44V32C116 22 44 30 0 62z",
        fill(light),
      ) + path("M0-10V58", pen(fill(land(0.4)), 6)),
      { size: 0.85 },
    ),
    hill(385, fill(land(-0.12)), wide),
    hill(450, fill(land(-0.34)), wide),
  ),
];

export const schoolPictures = pictures.map((each) => ({
  ...each,
  file: inProject(files[each.file]),
}));
