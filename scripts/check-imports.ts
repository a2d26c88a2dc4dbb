// Checks that imports only go to lower layers, and reach other folders through their `index.ts`. The linter checks
// for import cycles.
import { execFileSync } from "node:child_process";
import { readFileSync } from "node:fs";
import { dirname, join, normalize } from "node:path";

/** The feature folders. Each folder may only import from folders in the rows above its own row. */
const ROOMS = [
  ["auth", "support"],
  ["courses"],
  ["downloads", "catalog"],
  ["product", "discussions"],
  ["player"],
  ["exams", "checkout"],
  ["newsfeed"],
  ["communities"],
  ["account"],
  ["analytics"],
];
const FLOORS = [
  ["platform"],
  ["core", "i18n"],
  ["assets", "ui-mobile"],
  ["navigation"],
  ROOMS.flat(),
  ["app"],
];
/** Internal components of the UI kit, which only the kit's other folders may import. */
const KIT_ONLY = "ui-mobile/controls";
/** Folders whose subfolders each count as a unit with its own `index.ts`. */
const HOUSES = ["platform", "core", "ui-mobile"];

export interface Place {
  floor: number;
  unit: string;
  /** The path inside the unit's folder. Empty for the unit's `index.ts`. */
  inside: string;
}

export function placeOf(path: string): Place {
  const [top, ...rest] = path.replace(/^src\//, "").split("/");
  const floor = FLOORS.findIndex((folders) => folders.includes(top));
  const unit = HOUSES.includes(top) ? [top, rest.shift()].join("/") : top;
  return { floor, unit, inside: rest.join("/").replace(/(^|\/)index(\.\w+)*$/, "") };
}

const rowOf = (room: string) => ROOMS.findIndex((row) => row.includes(room));
const isPage = (path: string) => /\/page(\.tsx)?$/.test(path);
/** `pages.ts` lists the pages of a feature folder for the app. */
const isPageTable = (path: string) => /^src\/\w+\/pages(\.ts)?$/.test(path);
const isLoadedAlone = (path: string) => /(Bundle|\/content|\/lateViews)$/.test(path);

/**
 * A page may import from every feature folder. This can't cause import cycles, because only `src/app` and the
 * feature's `pages.ts` import pages.
 */
function isOutOfOrder(from: string, source: Place, goal: Place): boolean {
  if (source.unit === "app" || isPage(from) || rowOf(goal.unit) < 0) return false;
  return rowOf(goal.unit) >= rowOf(source.unit);
}

export function judgeImport(from: string, target: string): string | undefined {
  const path = target.startsWith("@/") ? `src/${target.slice(2)}` : normalize(join(dirname(from), target));
  if (!path.startsWith("src/")) return `${from} imports ${target}, which lies outside the app`;
  const source = placeOf(from);
  const goal = placeOf(path);
  if (goal.floor < 0) return `${from} imports ${target}, which is in no layer`;
  // Only the feature's own `pages.ts` and `src/app` may import a page. Any other import could load the page's
  // code before the learner opens the page.
  if (isPage(path) || isPageTable(path)) {
    const isNamed = isPage(path) && isPageTable(from) && source.unit === goal.unit;
    return source.unit === "app" || isNamed ? undefined : `${from} imports a page: ${target}`;
  }
  if (source.unit === goal.unit) return undefined;
  if (goal.unit === KIT_ONLY && !source.unit.startsWith("ui-mobile/"))
    return `${from} imports ${target}, which only the kit may use`;
  // `src/app` imports store bundles and the content of the first screen directly, not through an `index.ts`.
  // If an `index.ts` exported them, every import from this `index.ts` would load them, too.
  if (source.unit === "app" && isLoadedAlone(path)) return undefined;
  if (goal.floor > source.floor) return `${from} imports upwards: ${target}`;
  if (goal.inside && !/\.(json|ttf|png|svg|jpe?g)$/.test(path))
    return `${from} reaches past an index: ${target}`;
  if (isOutOfOrder(from, source, goal)) return `${from} imports a feature that does not come before its own`;
  return undefined;
}

const IMPORT =
  /(?:\bfrom\s*|\bimport\s*\(\s*|\bimport\s+|\brequire\s*\(\s*)["'](\.{1,2}\/[^"']*|@\/[^"']*)["']/g;

function check() {
  const files = execFileSync("git", ["ls-files", "-co", "--exclude-standard", "src"], { encoding: "utf8" })
    .split("\n")
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file));
  const faults = files.flatMap((file) => {
    const text = readFileSync(file, "utf8");
    const changing = /^export let (\w+)/m.exec(text);
    // In web builds, exports aren't live bindings: other modules don't see a variable's later changes.
    const stale = changing
      ? [`${file} exports ${changing[1]}, which others would see as it was at first`]
      : [];
    // If `x.ts` exists, the browser build doesn't find `x.web.tsx`. Both files need the same extension.
    const half = file.replace(/\.web\.tsx$/, ".ts");
    const hidden = files.includes(half) && half !== file ? [`${half} hides ${file}; name it .tsx`] : [];
    return [
      ...stale,
      ...hidden,
      ...[...text.matchAll(IMPORT)].flatMap(([, target]) => judgeImport(file, target) ?? []),
    ];
  });
  for (const fault of faults) console.error(fault);
  console.log(`${files.length} files, ${faults.length} faults`);
  process.exit(faults.length ? 1 : 0);
}

if (process.argv[1]?.endsWith("check-imports.ts")) check();
