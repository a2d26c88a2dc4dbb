// Validates a school's file. Each message says what was found and what is expected. An error that isn't caught here
// would show only in the finished app, or only to learners.
const { existsSync, readFileSync } = require("node:fs");
const { extname, relative, resolve } = require("node:path");
const groups = require("../../src/platform/build/values.json");
const described = require("./schoolFiles");
const { isFile, readTable } = require("./tableFiles");

/**
 * Paths in values and messages are relative to this directory, so the result doesn't depend on
 * where the script was started.
 */
const ROOT = resolve(__dirname, "../..");
/**
 * One table of all known values by name, whatever their group. In an entry, `kind` selects the
 * check, `needed` says which builds must have the value, `about` describes it in messages, and
 * `with` lists values that it depends on.
 */
const values = Object.assign({}, ...Object.values(groups));

const LOCAL_HOST = /\b(127\.0\.0\.1|localhost|10\.0\.2\.2)\b/;
exports.LOCAL_HOST = LOCAL_HOST;

/** Unencrypted HTTP is allowed only for a server on this machine, because phones refuse it for all others. */
const ADDRESS = new RegExp(`^(https://|http://${LOCAL_HOST.source})[^\\s]+$`);

/** Java's reserved words. Android's build rejects package names that contain one of them as a segment. */
const JAVA_WORDS =
  "abstract assert boolean break byte case catch char class const continue default do double else enum extends false final finally float for goto if implements import instanceof int interface long native new null package private protected public return short static strictfp super switch synchronized this throw throws transient true try void volatile while".split(
    " ",
  );
/**
 * Each segment must begin with a letter, and there must be at least two: `school.learner` passes,
 * `learner` and `school.2go` don't.
 */
const PACKAGE = /^[a-z][a-z0-9_]*(\.[a-z][a-z0-9_]*)+$/i;

/** The highest version code that Google Play accepts. */
const LAST_RELEASE = 2_100_000_000;

/**
 * Values such as `null`, `0` and `false` are valid JSON, but count as none here, because a value
 * without content is of no use.
 */
const isJson = (text) => {
  try {
    return Boolean(JSON.parse(text));
  } catch {
    return false;
  }
};
/**
 * The first character tells an object from an array or a quoted text: `["a"]` and `"de"` are JSON,
 * but no tables. An undefined text is no table either, because `JSON.parse` throws on it.
 */
const isTable = (text) => isJson(text) && /^\s*\{/.test(text);

/** For each kind of value: its check, and its name in error messages. @type {Record<string, [{ test(text: string): boolean }, string]>} */
const kinds = {
  text: [/\S/, "a text"],
  number: [/^\d+$/, 'a whole number, such as "42"'],
  count: [
    { test: (text) => /^[1-9]\d*$/.test(text) && Number(text) <= LAST_RELEASE },
    `a whole number from 1 to ${LAST_RELEASE}, such as "1"`,
  ],
  switch: [/^(true|false)$/, '"true" or "false"'],
  colour: [/^#[0-9a-f]{6}$/i, 'a colour with six digits, such as "#3A4FA3"'],
  address: [ADDRESS, 'an address, such as "https://learn.school.example/terms"'],
  base: [
    { test: (text) => ADDRESS.test(text) && !text.endsWith("/") },
    'an address without "/" at its end, such as "https://api.platform.example"',
  ],
  domain: [
    /^[a-z0-9-]+(\.[a-z0-9-]+)+(:\d+)?$/i,
    'a domain without "https://", such as "learn.school.example"',
  ],
  mail: [/^[^@\s]+@[^@\s]+\.[^@\s]+$/, 'a mail address, such as "help@school.example"'],
  phone: [/^\+?[\d ()-]{5,}$/, 'a phone number, such as "+49 30 5550177"'],
  version: [/^\d+(\.\d+)*$/, 'a version, such as "1.0.0"'],
  package: [PACKAGE, 'at least two words with a point between them, such as "school.example.learner"'],
  androidPackage: [
    { test: (text) => PACKAGE.test(text) && !text.split(".").some((word) => JAVA_WORDS.includes(word)) },
    'at least two words with a point between them, none of them a keyword of Java, such as "school.example.learner"',
  ],
  // The constant `currencyCodes` in the app's code lists the valid numbers.
  currency: [
    /^([1-589]|1[3-9]|[234]\d|5[0-2])$/,
    'the platform\'s number of a currency, such as "32" for euros',
  ],
  file: [
    { test: (path) => isFile(resolve(ROOT, path)) },
    "the path of an existing file, from the project's root",
  ],
  json: [{ test: isJson }, "JSON"],
  texts: [{ test: isTable }, 'JSON with texts by their keys, such as {"en":{"Live":"On air"}}'],
};

exports.kinds = kinds;

const inProject = (path) => relative(ROOT, path);
/**
 * Quotes show the reader the type: the text "42" appears with them, the number 42 without. Quotes
 * inside a text aren't escaped.
 */
const quote = (value) => (typeof value === "string" ? `"${value}"` : JSON.stringify(value));

/**
 * Decides whether an unknown name is probably a misspelling of a known one. Case and punctuation
 * don't count, so `appVersion` equals `APP_VERSION`. `PRIVACY_POLICIY` is near `PRIVACY_POLICY`,
 * because without one letter it is the same.
 */
const isNear = (one, other) => {
  const plain = (name) => name.toLowerCase().replace(/[^a-z0-9]/g, "");
  const [a, b] = [plain(one), plain(other)];
  const isOneLess = (long, short) =>
    long.length === short.length + 1 &&
    [...long].some((_, at) => long.slice(0, at) + long.slice(at + 1) === short);
  // Two swapped letters differ at two positions, so the limit of 2 covers them. Names of unequal
  // length get a number far above the limit, and only `isOneLess` can still match them.
  const differing = a.length === b.length ? [...a].filter((letter, at) => letter !== b[at]).length : 99;
  return differing <= 2 || isOneLess(a, b) || isOneLess(b, a);
};

/**
 * Returns the fault of a single value, or undefined. Whether a value may be absent is decided in
 * `missingValues`.
 */
function faultOf(name, value) {
  const entry = values[name];
  if (!entry) {
    const meant = Object.keys(values).find((known) => isNear(name, known));
    return `${name} is no value of a build${meant ? `; ${meant} is one` : ""}.`;
  }
  const [pattern, wanted] = kinds[entry.kind];
  // An empty value passes, because `missingValues` reports it if it is needed. The type is checked
  // before the pattern, since a regular expression would turn the number 42 into text and accept
  // it.
  if (value === "" || (typeof value === "string" && pattern.test(value))) return undefined;
  if (["address", "base"].includes(entry.kind) && /^http:/.test(value) && !LOCAL_HOST.test(value))
    return `${name} is ${quote(value)}. It must begin with "https://".`;
  // For the number 42 this adds `, in quotes: "42"`, because the value may be right and only its
  // type wrong.
  const asText = typeof value === "number" || typeof value === "boolean" ? `, in quotes: "${value}"` : "";
  return `${name} is ${quote(value)}. It must be ${wanted}${asText}.`;
}

/**
 * The app compares versions as decimal numbers, so 1.10 counts as older than 1.9. An app with version 1.10
 * could consider itself outdated, and demand an update that doesn't exist.
 */
function faultsOfVersion({ APP_VERSION: version }) {
  // Looks only at the second number: 1.10.0 is caught and leads to the advice 2.0.0, while 1.9.12
  // passes. A missing version matches nothing here.
  const [, first] = /^(\d+)\.\d\d/.exec(version) ?? [];
  if (!first) return [];
  return [
    `APP_VERSION is "${version}". Its second number must have one digit, because the platform reads 1.10 as 1.1. The next version that works is "${Number(first) + 1}.0.0".`,
  ];
}

/**
 * Finds values that this type of app needs, and values that another given value depends on. Empty
 * values count as missing in both cases.
 */
function missingValues(given, isForOne) {
  const isNeeded = ({ needed }) => needed === "always" || needed === (isForOne ? "one" : "many");
  const missing = Object.entries(values).filter(([name, entry]) => isNeeded(entry) && !given[name]);
  // A switch that is "false" needs no companions. With `IS_FB_LOGIN_ENABLED` set to "true", each
  // name in its `with` list must have a value.
  const lonely = Object.entries(values).flatMap(([name, entry]) =>
    (given[name] && given[name] !== "false" ? (entry.with ?? []) : [])
      .filter((other) => !given[other])
      .map(
        (other) => `${name} needs ${other}, which is missing. It must be ${kinds[values[other].kind][1]}.`,
      ),
  );
  return [
    ...missing.map(([name, { kind, about }]) => `${name} is missing. It must be ${kinds[kind][1]}: ${about}`),
    ...lonely,
  ];
}

exports.missingAdvised = (given) =>
  Object.entries(values)
    .filter(([name, { needed }]) => needed === "mostly" && given[name] === undefined)
    .map(([name, { about }]) => `${name}: ${about}`);

/** The app's built-in texts. The school's own texts must be grouped under keys in the same way. */
function builtInTexts() {
  // Loaded here and not at the top, so that esbuild starts only for a school that has its own
  // texts under "en".
  const { buildSync } = require("esbuild");
  const entryPoints = [resolve(ROOT, "src/i18n/en/legacy.ts")];
  // Node can't be relied on to load the TypeScript source with its imports, so it is bundled into
  // one CommonJS text, which stays in memory.
  const { outputFiles } = buildSync({ entryPoints, bundle: true, write: false, format: "cjs" });
  const module = { exports: {} };
  // The bundle gets its own `module`, so its exports land in that object and not in those of this
  // script.
  new Function("module", "exports", outputFiles[0].text)(module, module.exports);
  return module.exports.enLegacy;
}

/**
 * Walks through the school's texts and the built-in ones side by side. `path` grows with each
 * level, for example from "en" to "en.Live", and tells the reader where the fault is.
 */
function misplacedTexts(given, builtIn, path) {
  if (given === null || typeof given !== "object" || Array.isArray(given))
    return [`Languages is ${quote(given)} at "${path}". It must be a table of texts by their keys.`];
  return Object.entries(given).flatMap(([key, value]) => {
    const held = builtIn[key];
    const place = `${path}.${key}`;
    // Where the app has a table, the value must be one too. The next call checks that, so "Oops"
    // under `errorHead` is reported there.
    if (held && typeof held === "object") return misplacedTexts(value, held, place);
    // Keys that the app doesn't know are accepted with whatever they hold. Only a known text that
    // was replaced by something else remains.
    if (typeof value === "string" || held === undefined) return [];
    return [`Languages is ${quote(value)} at "${place}". It must be a text.`];
  });
}

function faultsOfTexts({ Languages: text }) {
  // A text that is no table is already reported by `faultOf`, and parsing it here could throw.
  if (!text || !isTable(text)) return [];
  const { en, ...others } = JSON.parse(text);
  const [other] = Object.keys(others);
  // Both faults can occur together: `{"de":{}}` has texts under a wrong key and none under "en".
  return [
    ...(other
      ? [
          `Languages has texts under "${other}". The app reads those under "en", in whatever language they are.`,
        ]
      : []),
    ...(en === undefined
      ? [`Languages has nothing under "en", where the app looks for its texts.`]
      : misplacedTexts(en, builtInTexts(), "en")),
  ];
}

/**
 * The first bytes of each picture format. Android's build rejects pictures whose extension doesn't match their format.
 */
const beginnings = { ".png": "89504e47", ".jpg": "ffd8ff", ".jpeg": "ffd8ff" };

/**
 * Returns what the picture is instead of what it should be, as the middle part of a sentence that
 * `faultOfFile` completes.
 */
function faultOfPicture(path, { size, isSquare }) {
  // A PNG has its width at byte 16 and its height at byte 20, four bytes each, so 24 bytes are
  // enough.
  const head = readFileSync(path).subarray(0, 24);
  const kind = extname(path).toLowerCase();
  if (!beginnings[kind] || !head.toString("hex").startsWith(beginnings[kind]))
    return "no PNG or JPEG with the ending of its kind";
  // The size of other pictures is only a recommendation and isn't checked.
  if (!isSquare) return undefined;
  if (kind !== ".png") return "no PNG";
  const [width, height] = [head.readUInt32BE(16), head.readUInt32BE(20)];
  // Half the recommended size is enough: an icon of 1024 may have 512 pixels a side, but one of 96
  // × 96 is rejected although it is square.
  return width === height && width >= size[0] / 2 ? undefined : `a picture of ${width} × ${height}`;
}

/**
 * The checks go from the name to the path to the content, and the first fault ends them, because
 * the later checks rely on the earlier ones.
 */
function faultOfFile(name, path, isNeeded, isDrawn) {
  const { size, isSquare, about } = described[name] ?? {};
  if (!about) return `files.${name} is no file of a build.`;
  const wanted = size ? `a ${isSquare ? "square PNG" : "picture"} of about ${size.join(" × ")}` : "a file";
  if (!path) return isNeeded ? `files.${name} is missing. It must name ${wanted}: ${about}` : undefined;
  if (typeof path !== "string") return `files.${name} is ${quote(path)}. It must name ${wanted}: ${about}`;
  // Only pictures have a `size`, so the configuration and `google-services.json` must exist even
  // when the pictures are still to be drawn.
  if (!existsSync(path) && size && isDrawn) return undefined;
  if (!isFile(path))
    return `files.${name} is ${inProject(path)}, where no file is. It must name ${wanted}: ${about}`;
  const found = size && faultOfPicture(path, { size, isSquare });
  return found && `files.${name} is ${found}. It must be ${wanted}.`;
}

function faultsOfFiles(files, isForOne, isDrawn) {
  // The described names reveal files that are missing, the given names those that no build knows.
  const names = new Set([...Object.keys(described), ...Object.keys(files)]);
  return [...names].flatMap((name) => {
    // An app for many schools has no single configuration to start with, so there it may be
    // absent.
    const isNeeded = !described[name]?.isOptional && (isForOne || name !== "configuration");
    return faultOfFile(name, files[name], isNeeded, isDrawn) ?? [];
  });
}

/** Whether a configuration has a template that defines the app's screens. */
const hasScreens = ({ custom_templates, standard_templates }) =>
  [custom_templates, standard_templates]
    .flat()
    .some(
      (template) =>
        template?.theme_type === "template_config" &&
        isTable(template.base_ui_data) &&
        JSON.parse(template.base_ui_data).screen,
    );

/** The configuration must be readable, belong to this school, and define the app's screens. */
function faultsOfConfiguration(path, { SCHOOL_ID }) {
  // `faultsOfFiles` already reports a path without a file.
  if (!isFile(path)) return [];
  const { table, fault } = readTable(path);
  if (fault)
    return [`${inProject(path)}: it can't be read. ${fault} It must be the platform's answer as it came.`];
  const id = table.school_config?.school_id;
  // The comparison is strict. `SCHOOL_ID` is a text and is converted, but the platform's id must
  // be a number, so "42" in the configuration is rejected.
  if (id !== Number(SCHOOL_ID)) {
    const found = id === undefined ? "missing" : quote(id);
    return [
      `${inProject(path)}: school_config.school_id is ${found}. It must be the number ${SCHOOL_ID}, as SCHOOL_ID says. Fetch the configuration again.`,
    ];
  }
  if (hasScreens(table)) return [];
  return [
    `${inProject(path)}: it has no template_config, so the app would be empty. Ask the platform's operator to give the school its templates, and fetch the configuration again.`,
  ];
}

function faultsOfServices(path, { APP_PACKAGE_NAME: own }) {
  if (!isFile(path)) return [];
  const { table, fault } = readTable(path);
  if (fault) return [`${inProject(path)}: it can't be read. ${fault}`];
  // Accepts a list of clients, a single one or none. Incomplete entries give undefined instead of
  // an error, and so can't match the app's package name.
  const names = [table.client ?? []].flat().map((one) => one?.client_info?.android_client_info?.package_name);
  if (names.includes(own)) return [];
  return [
    `${inProject(path)}: it is for ${names.join(", ") || "no app"}. It must be for ${own}, as APP_PACKAGE_NAME says.`,
  ];
}

/**
 * Returns all errors in a school's file. `files` holds absolute paths by name. With `isDrawn`, picture files may be
 * missing, because the calling script creates them.
 */
exports.faultsOf = (source, given, files, isDrawn) => {
  // Any value except "true", even a missing one, means an app for one school, which has the
  // stricter rules for the configuration.
  const isForOne = given.IS_PELLUMO_APP !== "true";
  // The lists are joined instead of stopping at the first fault, so that the user can correct
  // everything in one go.
  const here = [
    ...Object.entries(given).flatMap(([name, value]) => faultOf(name, value) ?? []),
    ...faultsOfVersion(given),
    ...missingValues(given, isForOne),
    ...faultsOfTexts(given),
    ...faultsOfFiles(files, isForOne, isDrawn),
  ];
  // Faults in the school's own file get its path as a prefix. The other two checks read different
  // files and put those paths into their messages themselves.
  return [
    ...here.map((fault) => `${inProject(source)}: ${fault}`),
    ...(isForOne ? faultsOfConfiguration(files.configuration, given) : []),
    ...faultsOfServices(files.googleServices, given),
  ];
};
