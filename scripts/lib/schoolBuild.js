// What a school's build is made from: one file in `schools` holds its values and names the files that it brings along.
const { existsSync, readFileSync } = require("node:fs");
const { dirname, relative, resolve } = require("node:path");
const { faultsOf } = require("./schoolFaults");

const ROOT = resolve(__dirname, "../..");

/** Where a text stops being JSON, and why. */
function faultOfJson(text) {
  try {
    require("esbuild").transformSync(text, { loader: "json", logLevel: "silent" });
  } catch ({ errors: [{ location, text: reason }] }) {
    return `Line ${location.line}: ${reason}. Names and values stand in quotes, with a comma between one line and the next.`;
  }
}

function read(source) {
  const name = relative(ROOT, source);
  if (!existsSync(source))
    throw new Error(
      `${name} is not there. SCHOOL_BUILD must name a school's file, such as "schools/harbour.json".`,
    );
  const text = readFileSync(source, "utf8");
  try {
    return JSON.parse(text);
  } catch (error) {
    throw new Error(`${name} can't be read. ${faultOfJson(text) ?? error.message}`);
  }
}

/**
 * Reads the build that SCHOOL_BUILD names, or that of the sample school. Throws where anything is missing or wrong: what a
 * build does not bring would be another school's. Only pictures that are about to be drawn may be missing.
 */
exports.readSchoolBuild = (
  name = process.env.SCHOOL_BUILD || "schools/sample.json",
  { isDrawn = false } = {},
) => {
  const source = resolve(ROOT, name);
  const { files: named = {}, ...values } = read(source);
  const own = Object.fromEntries(
    Object.entries(named).map(([file, path]) => [file, path && resolve(dirname(source), path)]),
  );
  const faults = faultsOf(source, values, own, isDrawn);
  if (faults.length) throw new Error(`No app can be built.\n${faults.join("\n")}`);
  // The code reads the values from the file itself, so that no build finds those of another.
  return { values, files: Object.fromEntries([["values", source], ...Object.entries(own)]) };
};

/** The same paths as the framework's settings take them, from the project's folder on. */
exports.inProject = (path) => `./${relative(ROOT, path)}`;
