import { layOver, parseColor, readableText } from "./contrast";
import { darkPalette } from "./palettes/darkPalette";
import { lightPalette } from "./palettes/lightPalette";

/** Colours by token name ("color-primary-500", "text-basic-color" ...). */
export type ColorTheme = Readonly<Record<string, string>>;

/** Texts in these colours stand on the screen's own backgrounds and must be readable there. */
const textTokens = [
  "text-hint-color",
  "text-primary-color",
  "text-success-color",
  "text-info-color",
  "text-warning-color",
  "text-danger-color",
];
const screenBackgrounds = ["background-basic-color-1", "background-basic-color-4"];

const withOpacity = (color: string, opacity: string) => {
  const [red, green, blue] = parseColor(color) ?? [];
  return red === undefined ? undefined : `rgba(${red}, ${green}, ${blue}, ${opacity})`;
};

/** Follows "$name" from token to token; a circle or an unknown name gives no colour. */
function follow(palette: ColorTheme, value: string, steps = 8): string | undefined {
  if (typeof value !== "string" || !value.startsWith("$")) return value;
  const [name, opacity] = value.slice(1).split("/");
  if (steps === 0 || !Object.hasOwn(palette, name)) return undefined;
  const color = follow(palette, palette[name], steps - 1);
  return color && opacity ? withOpacity(color, opacity) : color;
}

/** The grounds under a light layer of the text's own status colour, as outlined buttons and chips have it. */
function tinted(colors: ColorTheme, token: string, backgrounds: string[]): string[] {
  const tint = colors[token.replace(/^text-(.+)-color$/, "color-$1-transparent-default")];
  return tint ? backgrounds.map((background) => layOver(tint, background)) : [];
}

function resolveColors(palette: ColorTheme): ColorTheme {
  const colors: Record<string, string> = {};
  for (const token of Object.keys(palette)) {
    const color = follow(palette, palette[token]);
    if (color !== undefined) colors[token] = color;
  }
  // A text colour that somebody chose outright stays; one that follows another token is kept readable.
  const backgrounds = screenBackgrounds.map((token) => colors[token]).filter(Boolean);
  for (const token of textTokens) {
    if (palette[token]?.startsWith("$") && colors[token] && parseColor(colors[token]) && backgrounds.length)
      colors[token] = readableText(colors[token], [...backgrounds, ...tinted(colors, token, backgrounds)]);
  }
  return colors;
}

let standardLight: ColorTheme | undefined;

/** The standard light colours with `overrides` laid over them. */
export function getLightColorTheme(overrides?: ColorTheme): ColorTheme {
  if (overrides) return resolveColors({ ...lightPalette, ...overrides });
  standardLight ??= resolveColors(lightPalette);
  return standardLight;
}

/** The standard dark colours with `overrides` laid over them. */
export const getDarkColorTheme = (overrides?: ColorTheme): ColorTheme =>
  resolveColors({ ...darkPalette, ...overrides });
