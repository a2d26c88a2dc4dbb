/** Generates the icon font in public/fonts, and its lists of glyphs in src/assets/fonts. */
import { execFileSync } from "node:child_process";
import { writeFileSync } from "node:fs";
import { join } from "node:path";
import svg2ttf from "svg2ttf";
import svgpath from "svgpath";
import { buildGlyphs, type Glyph } from "./glyphs";

/**
 * This name goes into the font, its file name and `selection.json`, so a change here affects all
 * three.
 */
const FAMILY = "icomoon";
const EM = 1024;
/**
 * The part of the em square below the baseline. The `baseline` of 6.25 in `selection` is the same
 * measure in percent, 64 / 1024, so both must change together.
 */
const DESCENT = 64;
const target = join(__dirname, "../../src/assets/fonts");

/**
 * Icon paths have y pointing down, but SVG fonts have y pointing up from the baseline. The flip
 * must come before the shift: the top edge, 0, ends at 960, and the bottom edge, 1024, becomes
 * -1024 and ends at -64.
 */
const glyphElement = ({ name, code, path }: Glyph) => {
  const upright = svgpath(path)
    .scale(1, -1)
    .translate(0, EM - DESCENT)
    .toString();
  return `<glyph glyph-name="${name}" unicode="&#${code};" horiz-adv-x="${EM}" d="${upright}"/>`;
};

const svgFont = (glyphs: Glyph[]) => `<svg xmlns="http://www.w3.org/2000/svg"><defs>
<font id="${FAMILY}" horiz-adv-x="${EM}">
<font-face font-family="${FAMILY}" units-per-em="${EM}" ascent="${EM - DESCENT}" descent="${-DESCENT}"/>
<missing-glyph horiz-adv-x="${EM}"/>
${glyphs.map(glyphElement).join("\n")}
</font></defs></svg>`;

/**
 * The paths stay as they are in `Glyph`, with y pointing down. Only the font needs them flipped.
 */
const selection = (glyphs: Glyph[]) => ({
  IcoMoonType: "selection",
  icons: glyphs.map(({ name, code, path }, index) => ({
    icon: { paths: [path], attrs: [{}], tags: [name], grid: 0 },
    properties: { order: index + 1, id: index, name, prevSize: 32, code },
  })),
  height: EM,
  metadata: { name: FAMILY },
  preferences: {
    showGlyphs: true,
    fontPref: { prefix: "icon-", metadata: { fontFamily: FAMILY }, metrics: { emSize: EM, baseline: 6.25 } },
  },
});

/**
 * Names with characters such as a hyphen need quotes to be valid keys in the generated TypeScript.
 */
const key = (name: string) => (/^\w+$/.test(name) ? name : JSON.stringify(name));

const glyphMap = (
  glyphs: Glyph[],
) => `/** Glyph name to code point of the icon font. Written by scripts/icons/build.ts. */
export const glyphMap = {
${glyphs.map(({ name, code }) => `  ${key(name)}: 0x${code.toString(16)},`).join("\n")}
} as const;
`;

const glyphs = buildGlyphs();
/**
 * The fixed timestamp keeps the time of the run out of the font, so unchanged glyphs don't produce
 * a changed file.
 */
const { buffer } = svg2ttf(svgFont(glyphs), { ts: 0, version: "1.0", description: "Icons of the app" });
// This path depends on the working directory, unlike `target`, so the script must run from the
// project's root.
writeFileSync(`public/fonts/${FAMILY}.ttf`, buffer);
writeFileSync(join(target, "selection.json"), `${JSON.stringify(selection(glyphs), null, 2)}\n`);
writeFileSync(join(target, "glyphMap.ts"), glyphMap(glyphs));
execFileSync("npx", ["biome", "format", "--write", target]);
console.log(`${glyphs.length} glyphs, ${buffer.length} bytes`);
