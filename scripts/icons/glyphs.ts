/*
 * Builds the list of glyphs for the icon font from a table of glyph names and their sources. Each
 * source becomes one path string, either straight from the icon family or combined by a function
 * in `ownOutlines`. The path is then scaled from the family's grid of 256 units to the font's
 * 1024.
 */
import { icons } from "@iconify-json/ph/icons.json";
import svgpath from "svgpath";
import { fixedCodes, outlineOfGlyph } from "./outlines";
import { ownOutlines } from "./ownOutlines";

export interface Glyph {
  name: string;
  code: number;
  /** Outline on a square of 1024 units, y pointing down. */
  path: string;
}

const FIRST_CODE = 0xe900;
const GRID = 1024;
const FAMILY_GRID = 256;

const family = icons as Record<string, { body: string } | undefined>;

/**
 * Joins the `d` of every path in the icon and drops other attributes, such as opacity.
 */
export function familyOutline(name: string): string {
  const body = family[name]?.body;
  if (!body) throw new Error(`The icon family has no outline "${name}"`);
  return [...body.matchAll(/ d="([^"]+)"/g)].map((match) => match[1]).join("");
}

function outline(name: string): string {
  if (!name.startsWith("own:")) return familyOutline(name);
  return ownOutlines[name.slice("own:".length)](familyOutline);
}

/**
 * Without a fixed code, the position in the table decides: index 2 gets 0xe902. A new entry in the
 * middle therefore shifts the codes of later entries that aren't fixed.
 */
export const buildGlyphs = (): Glyph[] =>
  Object.entries(outlineOfGlyph).map(([name, source], index) => ({
    name,
    code: fixedCodes[name] ?? FIRST_CODE + index,
    path: svgpath(outline(source))
      .scale(GRID / FAMILY_GRID)
      .abs()
      .round(1)
      .toString(),
  }));
