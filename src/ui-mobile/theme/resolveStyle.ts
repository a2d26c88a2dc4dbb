import type { ImageStyle, TextStyle } from "react-native";
import type { ThemeUi } from "./themeUi";

type ScaleName = "space" | "sizes" | "fontSizes" | "radii" | "borderWidths";

const spaceProperties = [
  ...["margin", "padding"].flatMap((box) =>
    ["", "Top", "Bottom", "Left", "Right", "Start", "End", "Horizontal", "Vertical"].map(
      (side) => box + side,
    ),
  ),
  ...["gap", "rowGap", "columnGap", "top", "bottom", "left", "right", "start", "end"],
];
const sizeProperties = ["width", "height", "minWidth", "maxWidth", "minHeight", "maxHeight"];
const borderWidthProperties = ["", "Top", "Bottom", "Left", "Right", "Start", "End"].map(
  (side) => `border${side}Width`,
);

const scaleOf = new Map<string, ScaleName>([
  ...spaceProperties.map((name) => [name, "space"] as const),
  ...sizeProperties.map((name) => [name, "sizes"] as const),
  ...borderWidthProperties.map((name) => [name, "borderWidths"] as const),
  ["fontSize", "fontSizes"],
  ["borderRadius", "radii"],
]);

const sides = { "": "", t: "Top", b: "Bottom", l: "Left", r: "Right", x: "Horizontal", y: "Vertical" };
const shortForms = new Map<string, readonly string[]>([
  ...Object.entries(sides).flatMap(([letter, side]) => [
    [`m${letter}`, [`margin${side}`]] as const,
    [`p${letter}`, [`padding${side}`]] as const,
  ]),
  ["size", ["width", "height"]],
]);

type ShortForm =
  "m" | "mt" | "mb" | "ml" | "mr" | "mx" | "my" | "p" | "pt" | "pb" | "pl" | "pr" | "px" | "py";
type Scaled =
  | `margin${"" | "Top" | "Bottom" | "Left" | "Right" | "Start" | "End" | "Horizontal" | "Vertical"}`
  | `padding${"" | "Top" | "Bottom" | "Left" | "Right" | "Start" | "End" | "Horizontal" | "Vertical"}`
  | `border${"" | "Top" | "Bottom" | "Left" | "Right" | "Start" | "End"}Width`
  | ("gap" | "rowGap" | "columnGap" | "top" | "bottom" | "left" | "right" | "start" | "end")
  | ("width" | "height" | "minWidth" | "maxWidth" | "minHeight" | "maxHeight")
  | ("fontSize" | "borderRadius");

type Unscaled = Omit<TextStyle, Scaled> & Pick<ImageStyle, "resizeMode" | "objectFit" | "tintColor">;

/** A style whose lengths can be steps (such as 4) or names (such as "layout") of the theme's scales. */
export type SxStyle = Unscaled & { [Property in Scaled | ShortForm | "size"]?: unknown };

/** A plain React Native style, with lengths in points. Its type fits views, texts and images. */
export type ResolvedStyle = TextStyle & ImageStyle;

/** The width and the height of a shadow's offset are in points. They aren't steps of the theme's sizes. */
const plainRecords = new Set(["shadowOffset", "textShadowOffset"]);

const isRecord = (value: unknown): value is object =>
  typeof value === "object" && value !== null && Object.getPrototypeOf(value) === Object.prototype;

function resolveValue(scale: object, value: unknown): unknown {
  if (typeof value !== "number" && typeof value !== "string") return value;
  if (Object.hasOwn(scale, value)) return scale[value as keyof typeof scale];
  // For negative margins: -4 becomes the negative length of step 4.
  const opposite = typeof value === "number" && value < 0 ? resolveValue(scale, -value) : undefined;
  return typeof opposite === "number" ? -opposite : value;
}

function resolveMember(theme: ThemeUi, name: string, value: unknown): unknown {
  if (isRecord(value)) return plainRecords.has(name) ? value : resolveStyle(theme, value);
  const scale = scaleOf.get(name);
  return scale ? resolveValue(theme[scale], value) : value;
}

/**
 * Replaces steps and names of the theme's scales with lengths. For example, `padding: 4` becomes about 16
 * points. A number that isn't a step stays as it is. Don't pass lengths in points, because a length that
 * happens to equal a step would be replaced, too.
 */
export function resolveStyle(theme: ThemeUi, style: object): Record<string, unknown> {
  const resolved: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(style)) {
    for (const property of shortForms.get(name) ?? [name])
      resolved[property] = resolveMember(theme, property, value);
  }
  return resolved;
}
