// Finds native libraries that don't fit this version of React Native, even on machines without Gradle. Like
// Gradle, this script generates the code for the libraries' views and modules. Then it checks that every
// React Native class that a library imports still exists.
import { existsSync, mkdtempSync, readdirSync, readFileSync, rmSync } from "node:fs";
import { createRequire } from "node:module";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import { dependencies, expo } from "../package.json";

const load = createRequire(import.meta.url);
const scripts = "react-native/scripts/codegen";
const { findCodegenEnabledLibraries, readPkgJsonInDirectory, readReactNativeConfig } = load(
  `${scripts}/generate-artifacts-executor/utils`,
);
const { generateSchemaInfo } = load(`${scripts}/generate-artifacts-executor/generateSchemaInfos`);
const { generateSpecFromInMemorySchema } = load(`${scripts}/generate-specs-cli-executor`);

const faults: string[] = [];
const root = resolve(".");
const generated = mkdtempSync(join(tmpdir(), "specs-"));

interface Described {
  config: { name: string; type: string; includesGeneratedCode?: boolean };
  libraryPath: string;
}

function generate(library: Described) {
  const { name, type } = library.config;
  try {
    const { schema } = generateSchemaInfo(library, "android");
    generateSpecFromInMemorySchema(
      "android",
      schema,
      generated,
      name,
      "com.facebook.fbreact.specs",
      type,
      false,
    );
  } catch (error) {
    faults.push(`${library.libraryPath}: its native specs can't be generated, ${error}`);
  }
}

const described: Described[] = findCodegenEnabledLibraries(
  readPkgJsonInDirectory(root),
  root,
  generated,
  readReactNativeConfig(root, generated),
  {},
);
for (const library of described) generate(library);

const sourcesIn = (folder: string): string[] =>
  existsSync(folder)
    ? readdirSync(folder, { recursive: true, encoding: "utf8" })
        .filter((file) => /\.(kt|java)$/.test(file) && !/(^|\/)(test|androidTest|node_modules)\//.test(file))
        .map((file) => join(folder, file))
    : [];

const api = readFileSync("node_modules/react-native/ReactAndroid/api/ReactAndroid.api", "utf8");
const dotted = (name: string) => name.replaceAll(/[/$]/g, ".");
const published = [...api.matchAll(/^public .*\bclass (\S+)([^}]*)/gm)].flatMap(([, name, members]) => {
  const place = dotted(name);
  // Kotlin functions outside of classes are imported by package and function name, without the file's name.
  const loose = name.endsWith("Kt") ? [...members.matchAll(/ fun (\w+)/g)] : [];
  return [place, ...loose.map(([, member]) => place.replace(/\w+$/, member))];
});
const own = sourcesIn(generated).map((file) =>
  file
    .slice(file.indexOf("com/"))
    .replace(/\.java$/, "")
    .replaceAll("/", "."),
);
const known = new Set([...published, ...own, "com.facebook.react.R"]);
/**
 * Whether the source code of React Native contains a class. React Native's list of public classes,
 * `ReactAndroid.api`, lacks some that libraries use.
 */
const isShipped = (name: string) =>
  [".kt", ".java"].some((ending) =>
    existsSync(`node_modules/react-native/ReactAndroid/src/main/java/${name.replaceAll(".", "/")}${ending}`),
  );
const isThere = (name: string) => known.has(name) || known.has(name.replace(/\.\w+$/, "")) || isShipped(name);

const IMPORT = /^import (?:static )?(com\.facebook\.(?:react|fbreact)\.[\w.]+)(?: as \w+)?;?$/gm;
const linked = Object.keys(dependencies).filter((name) => !expo.autolinking.android.exclude.includes(name));
let count = 0;
for (const name of linked) {
  const sources = sourcesIn(`node_modules/${name}/android`);
  if (!sources.length) continue;
  count++;
  for (const file of sources)
    for (const [, imported] of readFileSync(file, "utf8").matchAll(IMPORT)) {
      if (!isThere(imported)) faults.push(`${file} imports ${imported}, which is no more`);
    }
}

rmSync(generated, { recursive: true });
for (const fault of faults) console.error(fault);
console.log(`${described.length} described, ${count} libraries with native code, ${faults.length} faults`);
process.exit(faults.length ? 1 : 0);
