import {
  CLEAR,
  contrast,
  layOver,
  NOTICEABLE,
  parseColor,
  readableFill,
  readableText,
  visibleOn,
} from "./contrast";
import { darkPalette } from "./palettes/darkPalette";
import { lightPalette } from "./palettes/lightPalette";

/** Each has a filled area, `fill-<name>-color`, and the colour of what is written on it, `label-<name>-color`. */
const fills = ["basic", "primary", "success", "info", "warning", "danger", "control"] as const;
/** These areas may have the screen's own colour. All others must stand out from it, as the number on the bell does. */
const quietFills: readonly string[] = ["basic", "control"];

/** What a colour is called ("color-primary-500", "text-basic-color" ...). */
export type ColorToken =
  | keyof typeof lightPalette
  | keyof typeof darkPalette
  | `${"fill" | "label"}-${(typeof fills)[number]}-color`
  | "border-field-color";

export type ColorTheme = Readonly<Record<ColorToken, string>>;

/** A school's own colours, or what it says in their place. */
export type SchoolColors = Readonly<Record<string, string>>;

/** What a name stands for that comes from outside: a token, or one of the school's own. */
export const colorNamed = (theme: ColorTheme, name?: string | null): string | undefined =>
  (theme as SchoolColors)[name ?? ""];

/** Texts and signs in these colours stand on the screen's own backgrounds and must be readable there. */
const textTokens = [
  "text-basic-color",
  "text-basic-color-2",
  "text-2-color",
  "text-hint-color",
  "text-primary-color",
  "text-success-color",
  "text-info-color",
  "text-warning-color",
  "text-danger-color",
  "icon-basic-color",
];
const screenBackgrounds = ["background-basic-color-1", "background-basic-color-4"];
/** Colours of texts that stand on another ground than the screen, with that ground. */
const otherGrounds: Record<string, string> = {
  "text-discount-color": "color-discount-default",
  "text-control-primary-color": "color-control-default",
};

const withOpacity = (color: string, opacity: string) => {
  const [red, green, blue] = parseColor(color) ?? [];
  return red === undefined ? undefined : `rgba(${red}, ${green}, ${blue}, ${opacity})`;
};

const isColor = (value: unknown) => typeof value === "string" && Boolean(parseColor(value));

const isReference = (palette: SchoolColors, value: unknown) =>
  typeof value === "string" && (value.startsWith("$") || Object.hasOwn(palette, value));

/** A school's own tokens may stand for a gradient, those of the standard for one colour or the name of another. */
const isUsable = (standard: SchoolColors, token: string, value: unknown) =>
  Array.isArray(value)
    ? value.length > 0 && value.every(isColor) && !Object.hasOwn(standard, token)
    : isReference(standard, value) || isColor(value);

/** Follows a name from token to token; a circle or an unknown name gives no colour. */
function follow(palette: SchoolColors, value: string, steps = 8): string | undefined {
  if (!isReference(palette, value)) return value;
  const [name, opacity] = value.replace("$", "").split("/");
  if (steps === 0 || !Object.hasOwn(palette, name)) return undefined;
  const color = follow(palette, palette[name], steps - 1);
  return color && opacity ? withOpacity(color, opacity) : color;
}

/** The grounds under a light layer of the text's own status colour, as outlined buttons and chips have it. */
function tinted(colors: SchoolColors, token: string, backgrounds: string[]): string[] {
  const status = /^text-(.+)-color$/.exec(token)?.[1];
  const tint = colors[`color-${status}-transparent-default`];
  return tint ? backgrounds.map((background) => layOver(tint, background)) : [];
}

/** A text colour that somebody chose outright stays; one that follows another token is kept readable. */
function readableTexts(palette: SchoolColors, colors: SchoolColors): SchoolColors {
  const plain = screenBackgrounds.map((token) => colors[token]);
  // Rows that are selected lie under a layer of the main colour.
  const selected = plain.map((background) => layOver(colors["color-primary-transparent-200"], background));
  const backgrounds = [...plain, ...selected];
  const groundsOf = (token: string) =>
    token in otherGrounds ? [colors[otherGrounds[token]]] : [...backgrounds, ...tinted(colors, token, plain)];
  const following = [...textTokens, ...Object.keys(otherGrounds)].filter((token) =>
    isReference(palette, palette[token]),
  );
  return Object.fromEntries(following.map((token) => [token, readableText(colors[token], groundsOf(token))]));
}

/**
 * The light and the dark colour of writing. The light one stands on films and pictures, too, but some schools choose a
 * dark one for their buttons.
 */
function writingIn(colors: SchoolColors): [light: string, dark: string] {
  const [own, light, dark] = ["text-control-color", "color-basic-100", "color-basic-1000"].map(
    (token) => colors[token],
  );
  return contrast(own, "#000000") > contrast(own, "#FFFFFF") ? [own, dark] : [light, own];
}

/** A school's main colour may be that of the screen: icons, lines and marks in it have to be seen all the same. */
const signTokens = ["color-primary-500", "color-primary-default", "color-primary-transparent-default-border"];

/** Nearly black, nearly white and all between. */
function isGrey(color: string): boolean {
  const channels = parseColor(color)?.slice(0, 3) ?? [];
  return Math.max(...channels) - Math.min(...channels) < 25;
}

/** Layers of the main colour, as over the current lesson. */
const layerToken = /^color-primary-transparent-(\d+|default|active|focus|hover)$/;

/**
 * Another shade of a school's colour is known by its hue. A black that can't be seen in the dark would become a grey
 * there, as of something switched off: buttons, and what marks the open tab or the current lesson, take the colour of
 * texts instead.
 */
function withSeenBrand(palette: SchoolColors, colors: SchoolColors): SchoolColors {
  const brand = colors["color-primary-500"];
  const isSeen = screenBackgrounds.every((token) => contrast(brand, colors[token]) >= CLEAR);
  if (isSeen || !isGrey(brand)) return colors;
  const seen = colors["text-basic-color"];
  const layers = Object.keys(colors)
    .filter((token) => layerToken.test(token))
    .map((token) => [token, withOpacity(seen, String(parseColor(colors[token])?.[3]))]);
  const signs = signTokens.map((token) => [token, seen]);
  const isFollowed = isReference(palette, palette["text-primary-color"]);
  return {
    ...colors,
    ...Object.fromEntries([...layers, ...signs]),
    ...(isFollowed && { "text-primary-color": seen }),
  };
}

function clearSigns(colors: SchoolColors): SchoolColors {
  const backgrounds = screenBackgrounds.map((token) => colors[token]);
  const clear = (token: string) => visibleOn(backgrounds, colors[token], CLEAR);
  return {
    ...Object.fromEntries(signTokens.map((token) => [token, clear(token)])),
    // A field is seen by its border alone, so the border has to stand out.
    "border-field-color": clear("border-basic-color-5"),
  };
}

function readableFills(colors: SchoolColors): SchoolColors {
  const [light, dark] = writingIn(colors);
  const backgrounds = screenBackgrounds.map((token) => colors[token]);
  const named = fills.flatMap((name) => {
    const own = colors[`color-${name}-default`];
    const seen = quietFills.includes(name) ? own : visibleOn(backgrounds, own, NOTICEABLE);
    const { background, label } = readableFill(seen, light, dark);
    return [
      [`fill-${name}-color`, background],
      [`label-${name}-color`, label],
    ];
  });
  return { ...Object.fromEntries(named), "text-control-color": light };
}

/** Every value of a school's colours is read here, once; one that is no colour leaves the standard in its place. */
function resolveColors(standard: SchoolColors, overrides: SchoolColors = {}): ColorTheme {
  const chosen = Object.entries(overrides).filter(
    ([token, value]) => value !== standard[token] && isUsable(standard, token, value),
  );
  const palette: SchoolColors = { ...standard, ...Object.fromEntries(chosen) };
  const colors: Record<string, string> = {};
  for (const token of Object.keys(palette)) {
    const color = follow(palette, palette[token]) ?? follow(standard, standard[token]);
    if (color !== undefined) colors[token] = color;
  }
  // Every token of the standard has a colour by now.
  const seen = withSeenBrand(palette, colors);
  return {
    ...seen,
    ...clearSigns(seen),
    ...readableTexts(palette, seen),
    ...readableFills(seen),
  } as ColorTheme;
}

let standardLight: ColorTheme | undefined;

/** The standard light colours with `overrides` laid over them. */
export function getLightColorTheme(overrides?: SchoolColors): ColorTheme {
  if (overrides) return resolveColors(lightPalette, overrides);
  standardLight ??= resolveColors(lightPalette);
  return standardLight;
}

/** The standard dark colours with `overrides` laid over them. */
export const getDarkColorTheme = (overrides?: SchoolColors): ColorTheme =>
  resolveColors(darkPalette, overrides);

/** The theme's colour in the shade that can be read on grounds which no theme knows, such as a page's own. */
export const textOn = (theme: ColorTheme, token: ColorToken, grounds: readonly string[]): string =>
  readableText(theme[token], grounds);

/** The same for an icon, which needs less contrast than text and so keeps its own colour more often. */
export const iconOn = (theme: ColorTheme, token: ColorToken, grounds: readonly string[]): string =>
  visibleOn(grounds, theme[token], CLEAR);

/** Light or dark writing for such grounds, whichever stands out more. */
export function labelOn(theme: ColorTheme, ...grounds: string[]): string {
  const [light, dark] = [theme["text-control-color"], theme["color-basic-1000"]];
  const clarity = (color: string) => Math.min(...grounds.map((ground) => contrast(color, ground)));
  return clarity(dark) > clarity(light) ? dark : light;
}

/** Whether the school's scale runs from deep to light, as in many dark colour sets. */
export const isPrimaryTurned = (theme: ColorTheme): boolean =>
  contrast(theme["color-primary-100"], "#FFFFFF") > contrast(theme["color-primary-900"], "#FFFFFF");
