import svgpath from "svgpath";

type Outline = (name: string) => string;

/** The text "10", centred at 128, 128. Its lines are as wide as those of the icons. */
const TEN =
  "M110 100v56a7 7 0 0 1-14 0v-43.6l-4.4 2.6a7 7 0 0 1-7.2-12l15-9a7 7 0 0 1 10.6 6" +
  "M147 92a25 25 0 0 1 25 25v22a25 25 0 0 1-50 0v-22a25 25 0 0 1 25-25" +
  "M147 106a11 11 0 0 0-11 11v22a11 11 0 0 0 22 0v-22a11 11 0 0 0-11-11";

const placed = (path: string, scale: number, x: number, y: number) =>
  svgpath(path).scale(scale).translate(x, y).toString();

/** Icons that `@iconify-json/ph` lacks. They are combined from its icons, on the same grid of 256 units. */
export const ownOutlines: Record<string, (outline: Outline) => string> = {
  "forward-ten": (outline) => outline("arrow-clockwise") + TEN,
  "replay-ten": (outline) => outline("arrow-counter-clockwise") + TEN,
  "braces-play": (outline) => outline("brackets-curly") + placed(outline("play-fill"), 0.36, 75, 82),
};
