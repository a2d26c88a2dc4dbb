import {
  CLEAR,
  contrast,
  ensureContrast,
  layOver,
  NOTICEABLE,
  parseColor,
  readableFill,
  readableText,
} from "./contrast";
import { darkPalette } from "./palettes/darkPalette";
import { lightPalette } from "./palettes/lightPalette";

/**
 * For each of these names, the theme has a background colour, `fill-<name>-color`, and a colour for the text on it,
 * `label-<name>-color`.
 */
const fills = ["basic", "primary", "success", "info", "warning", "danger", "control"] as const;
/**
 * Filled areas in these colours may look the same as the screen's background. Filled areas in all other
 * colours, such as the notification badge, must stand out from it.
 */
const quietFills: readonly string[] = ["basic", "control"];

/** Name of a colour, such as "color-primary-500" or "text-basic-color". */
export type ColorToken =
  | keyof typeof lightPalette
  | keyof typeof darkPalette
  | `${"fill" | "label"}-${(typeof fills)[number]}-color`
  | "border-field-color";

export type ColorTheme = Readonly<Record<ColorToken, string>>;

/** Colours by token. Values from a school can be invalid or refer to another token. */
export type SchoolColors = Readonly<Record<string, string>>;

/** Returns the colour of a standard token or of a token that the school has added. Undefined for any other name. */
export const colorNamed = (theme: ColorTheme, name?: string | null): string | undefined =>
  (theme as SchoolColors)[name ?? ""];

/** Texts and icons in these colours are shown on `screenBackgrounds`, and must be readable on these backgrounds. */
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
/**
 * Text colours that aren't used on the screen's background, each with the token of the background that is behind the
 * text.
 */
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

/**
 * Whether the value from a school can be used for a token. A token that the school has added can be a gradient. A
 * standard token must be a colour or refer to another token.
 */
const isUsable = (standard: SchoolColors, token: string, value: unknown) =>
  Array.isArray(value)
    ? value.length > 0 && value.every(isColor) && !Object.hasOwn(standard, token)
    : isReference(standard, value) || isColor(value);

/** Follows the references from token to token. Returns undefined for a circular reference or an unknown name. */
function follow(palette: SchoolColors, value: string, steps = 8): string | undefined {
  if (!isReference(palette, value)) return value;
  const [name, opacity] = value.replace("$", "").split("/");
  if (steps === 0 || !Object.hasOwn(palette, name)) return undefined;
  const color = follow(palette, palette[name], steps - 1);
  return color && opacity ? withOpacity(color, opacity) : color;
}

/**
 * Outlined buttons and chips have a translucent layer of their status colour over the screen's background.
 * Returns the colours that result from this layer.
 */
function tinted(colors: SchoolColors, token: string, backgrounds: string[]): string[] {
  const status = /^text-(.+)-color$/.exec(token)?.[1];
  const tint = colors[`color-${status}-transparent-default`];
  return tint ? backgrounds.map((background) => layOver(tint, background)) : [];
}

/**
 * Adjusts text colours so that they are readable. This only applies to text colours that refer to another token. A text
 * colour that the school has set directly stays as it is.
 */
function readableTexts(palette: SchoolColors, colors: SchoolColors): SchoolColors {
  const plain = screenBackgrounds.map((token) => colors[token]);
  // Selected rows have a translucent layer of the primary colour over their background.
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
 * The light and the dark colour for text on filled areas. The school's "text-control-color" is normally the
 * light one, but some schools choose a dark colour.
 */
function writingIn(colors: SchoolColors): [light: string, dark: string] {
  const [own, light, dark] = ["text-control-color", "color-basic-100", "color-basic-1000"].map(
    (token) => colors[token],
  );
  return contrast(own, "#000000") > contrast(own, "#FFFFFF") ? [own, dark] : [light, own];
}

/** Colours of icons and lines. They are replaced if they are hard to see on the screen's background. */
const signTokens = ["color-primary-500", "color-primary-default", "color-primary-transparent-default-border"];

/** Whether a colour is a grey. Nearly black and nearly white count as greys, too. */
function isGrey(color: string): boolean {
  const channels = parseColor(color)?.slice(0, 3) ?? [];
  return Math.max(...channels) - Math.min(...channels) < 25;
}

/** Matches the tokens for translucent layers of the primary colour, such as the layer over the current lesson. */
const layerToken = /^color-primary-transparent-(\d+|default|active|focus|hover)$/;

/**
 * A primary colour that isn't visible on the screen's background is normally replaced with a lighter or darker shade of
 * the same hue. For black or grey, this shade would be a grey that looks disabled, so this function uses the text
 * colour instead.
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
  const clear = (token: string) => ensureContrast(backgrounds, colors[token], CLEAR);
  return {
    ...Object.fromEntries(signTokens.map((token) => [token, clear(token)])),
    // A field is only visible through its border, so the border must have enough contrast.
    "border-field-color": clear("border-basic-color-5"),
  };
}

function readableFills(colors: SchoolColors): SchoolColors {
  const [light, dark] = writingIn(colors);
  const backgrounds = screenBackgrounds.map((token) => colors[token]);
  const named = fills.flatMap((name) => {
    const own = colors[`color-${name}-default`];
    const seen = quietFills.includes(name) ? own : ensureContrast(backgrounds, own, NOTICEABLE);
    const { background, label } = readableFill(seen, light, dark);
    return [
      [`fill-${name}-color`, background],
      [`label-${name}-color`, label],
    ];
  });
  return { ...Object.fromEntries(named), "text-control-color": light };
}

/** Resolves all colours of a school. Invalid values are replaced by the standard colours. */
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
  const seen = withSeenBrand(palette, colors);
  return {
    ...seen,
    ...clearSigns(seen),
    ...readableTexts(palette, seen),
    ...readableFills(seen),
  } as ColorTheme;
}

let standardLight: ColorTheme | undefined;

/** The standard light colours. `overrides` replaces some of them. */
export function getLightColorTheme(overrides?: SchoolColors): ColorTheme {
  if (overrides) return resolveColors(lightPalette, overrides);
  standardLight ??= resolveColors(lightPalette);
  return standardLight;
}

/** The standard dark colours. `overrides` replaces some of them. */
export const getDarkColorTheme = (overrides?: SchoolColors): ColorTheme =>
  resolveColors(darkPalette, overrides);

/**
 * Returns the token's colour, in a shade that is readable on the given backgrounds. Needed for backgrounds that aren't
 * part of the theme.
 */
export const textOn = (theme: ColorTheme, token: ColorToken, grounds: readonly string[]): string =>
  readableText(theme[token], grounds);

/** Returns the token's colour, in a shade in which an icon is clearly visible on these backgrounds. */
export const iconOn = (theme: ColorTheme, token: ColorToken, grounds: readonly string[]): string =>
  ensureContrast(grounds, theme[token], CLEAR);

/** The theme's light or dark text colour, whichever has more contrast on these backgrounds. */
export function labelOn(theme: ColorTheme, ...grounds: string[]): string {
  const [light, dark] = [theme["text-control-color"], theme["color-basic-1000"]];
  const clarity = (color: string) => Math.min(...grounds.map((ground) => contrast(color, ground)));
  return clarity(dark) > clarity(light) ? dark : light;
}

/** Whether the shades of the primary colour go from dark (100) to light (900), as in many dark themes. */
export const isPrimaryTurned = (theme: ColorTheme): boolean =>
  contrast(theme["color-primary-100"], "#FFFFFF") > contrast(theme["color-primary-900"], "#FFFFFF");
