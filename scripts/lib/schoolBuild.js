// Reads the build of a school: a JSON file in `schools` holds its values and the paths of its other files.
const { readFileSync } = require("node:fs");
const { dirname, relative, resolve } = require("node:path");
const { faultsOf, LOCAL_HOST, missingAdvised } = require("./schoolFaults");
const { isFile, readTable } = require("./tableFiles");

const ROOT = resolve(__dirname, "../..");

function read(source) {
  const name = relative(ROOT, source);
  if (!isFile(source))
    throw new Error(
      `${name} is not there. SCHOOL_BUILD must name a school's file, such as "schools/harbour.json".`,
    );
  const { table, fault } = readTable(source);
  if (fault) throw new Error(`${name} can't be read. ${fault}`);
  return table;
}

/**
 * Reads the build that SCHOOL_BUILD names, or else the sample school's. Throws if anything is missing or
 * invalid. With `isDrawn`, picture files may be missing, because the calling script creates them.
 */
exports.readSchoolBuild = (
  name = process.env.SCHOOL_BUILD || "schools/sample.json",
  { isDrawn = false } = {},
) => {
  const source = resolve(ROOT, name);
  const { files: named, ...values } = read(source);
  const wholePath = (path) => (path && typeof path === "string" ? resolve(dirname(source), path) : path);
  const own = Object.fromEntries(Object.entries(named ?? {}).map(([file, path]) => [file, wholePath(path)]));
  const faults = faultsOf(source, values, own, isDrawn);
  if (faults.length) throw new Error(`No app can be built.\n${faults.join("\n")}`);
  // The app imports each file by its name, such as "school/logo". "values" is the school's JSON file.
  return { values, files: Object.fromEntries([["values", source], ...Object.entries(own)]) };
};

/** Warns of values that contain an address of this machine, which learners' phones can't reach. */
exports.warnOfLocalAddresses = ({ values, files }) => {
  const texts = Object.entries(values);
  if (files.configuration) texts.push(["files.configuration", readFileSync(files.configuration, "utf8")]);
  const local = texts.filter(([, text]) => LOCAL_HOST.test(text)).map(([name]) => name);
  if (local.length)
    console.warn(
      `${relative(ROOT, files.values)}: these lead to this machine, which learners can't reach: ${local.join(", ")}.`,
    );
};

/** Warns of missing values that most schools need. An empty value means that the school doesn't need it. */
exports.warnOfMissingValues = ({ values, files }) => {
  const missing = missingAdvised(values);
  if (missing.length)
    console.warn(
      `${relative(ROOT, files.values)}: these values are missing. Enter "" for those that the school doesn't need.\n${missing.join("\n")}`,
    );
};

/** Converts an absolute path to one relative to the project's root, as the Expo config expects it. */
exports.inProject = (path) => `./${relative(ROOT, path)}`;
