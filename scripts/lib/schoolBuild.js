// What a school's build is made from: one file in `schools` holds its values and names the files that it brings along.
const { readFileSync } = require("node:fs");
const { dirname, relative, resolve } = require("node:path");
const { faultsOf } = require("./schoolFaults");

const ROOT = resolve(__dirname, "../..");

/**
 * Reads the build that SCHOOL_BUILD names, or that of the sample school. Throws where anything is missing or wrong: what a
 * build does not bring would be another school's.
 */
exports.readSchoolBuild = (name = process.env.SCHOOL_BUILD || "schools/sample.json") => {
  const source = resolve(ROOT, name);
  const { files: named = {}, ...values } = JSON.parse(readFileSync(source, "utf8"));
  const own = Object.fromEntries(
    Object.entries(named).map(([file, path]) => [file, path && resolve(dirname(source), path)]),
  );
  const faults = faultsOf(source, values, own);
  if (faults.length) throw new Error(`No app can be built.\n${faults.join("\n")}`);
  // The code reads the values from the file itself, so that no build finds those of another.
  return { values, files: Object.fromEntries([["values", source], ...Object.entries(own)]) };
};

/** The same paths as the framework's settings take them, from the project's folder on. */
exports.inProject = (path) => `./${relative(ROOT, path)}`;
