// What a school's build is made from: one file in `schools` holds its values and names the files that it brings along.
const { existsSync, readFileSync } = require("node:fs");
const { dirname, relative, resolve } = require("node:path");

const ROOT = resolve(__dirname, "../..");

const VALUES = [
  "SCHOOL_ID",
  "NAME",
  "APP_PACKAGE_NAME",
  "APP_VERSION",
  "NATIVE_VERSION",
  "VERSION_CODE",
  "API_BASE_URL",
  "primaryColor",
  "onPrimaryColor",
  "splashColor",
  "darkSplashColor",
];
const PICTURES = [
  "icon",
  "adaptiveIcon",
  "notificationIcon",
  "favicon",
  "splash",
  "darkSplash",
  "logo",
  "greylogo",
  "loginbackground",
  "featuregraphics",
];

/** The app for one school can start without the platform; the app for many learns from it which school is meant. */
const isForOne = ({ IS_PELLUMO_APP }) => IS_PELLUMO_APP !== "true";

function checkConfiguration(path, { SCHOOL_ID }) {
  const id = JSON.parse(readFileSync(path, "utf8")).school_config?.school_id;
  if (String(id) !== SCHOOL_ID)
    throw new Error(`${path} is the configuration of school ${id}, not ${SCHOOL_ID}`);
}

/**
 * Reads the build that SCHOOL_BUILD names, or that of the sample school. Throws where anything is missing: what a build
 * does not bring would be another school's.
 */
exports.readSchoolBuild = (name = process.env.SCHOOL_BUILD || "schools/sample.json") => {
  const source = resolve(ROOT, name);
  const { files: named = {}, ...values } = JSON.parse(readFileSync(source, "utf8"));
  const own = Object.entries(named).map(([file, path]) => [file, resolve(dirname(source), path)]);
  // The code reads the values from the file itself, so that no build finds those of another.
  const files = Object.fromEntries([["values", source], ...own]);
  const needed = isForOne(values) ? ["configuration", ...PICTURES] : PICTURES;
  const isThere = (file) => Boolean(named[file]) && existsSync(files[file]);
  const missing = [
    ...VALUES.filter((value) => !values[value]),
    ...needed.filter((file) => !isThere(file)).map((file) => `files.${file}`),
  ];
  if (missing.length) throw new Error(`The build of ${name} lacks ${missing.join(", ")}`);
  if (isForOne(values)) checkConfiguration(files.configuration, values);
  return { values, files };
};

/** The same paths as the framework's settings take them, from the project's folder on. */
exports.inProject = (path) => `./${relative(ROOT, path)}`;
