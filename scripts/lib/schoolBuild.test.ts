/*
 * Checks that `readSchoolBuild` accepts a valid school file, rejects a faulty one with a message
 * that tells the user what to change, and leads to warnings where a build can go on. The valid
 * file of one school is the base. `write` stores an altered copy of it in a temporary directory,
 * `readChanged` wraps the reading of that copy in a function, and `messageOf` runs such a function
 * and returns the error's text. The paths under `schools` are relative, so the tests must run from
 * the project's root.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import { currencyCodes } from "../../src/core/constants/currencies";
import { readSchoolBuild, warnOfLocalAddresses, warnOfMissingValues } from "./schoolBuild";
import { kinds } from "./schoolFaults";

type Build = Record<string, unknown> & { files: Record<string, string> };

const harbour: Build = JSON.parse(readFileSync("schools/harbour.json", "utf8"));
/**
 * The altered copies lie in a temporary directory, where the relative paths of the school's file
 * would lead nowhere. Absolute paths work from any place.
 */
const ownFiles = Object.fromEntries(
  Object.entries(harbour.files).map(([name, path]) => [name, resolve("schools", path)]),
);

/**
 * Created while the module loads, not in a `beforeAll`, because the rows of the table below
 * already write files when Jest collects the tests.
 */
const builds = mkdtempSync(join(tmpdir(), "build-"));
afterAll(() => rmSync(builds, { recursive: true }));
/**
 * A new directory for each call lets files keep a fixed name such as `school.json`, which the
 * expected messages contain, without overwriting each other.
 */
const freshPath = (name: string) => join(mkdtempSync(join(builds, "one-")), name);

/**
 * The change replaces whole top-level keys, so a change of `files` must contain the other files
 * too. A value of `undefined` is dropped by `JSON.stringify`, which is how a test removes a key.
 */
function write(change: Partial<Build>) {
  const path = freshPath("school.json");
  writeFileSync(path, JSON.stringify({ ...harbour, files: ownFiles, ...change }));
  return path;
}

/**
 * The copy is written at once, but read only when the returned function is called. That lets
 * `expect` and `messageOf` catch the error.
 */
function readChanged(change: Partial<Build>) {
  const path = write(change);
  return () => readSchoolBuild(path);
}

test("a build contains only the school's own values and files, wherever they are stored", () => {
  const { values, files } = readChanged({})();
  expect(values).toMatchObject({ SCHOOL_ID: "42", NAME: "Harbour Street Music School" });
  expect(files).toMatchObject(ownFiles);
});

test("NATIVE_VERSION alone can contain the release number", () => {
  expect(readChanged({ APP_VERSION: "3", NATIVE_VERSION: "45" })).not.toThrow();
});

/**
 * Without an error the result is empty, so a row whose build is wrongly accepted fails at
 * `toMatch` instead of passing unnoticed.
 */
const messageOf = (run: () => unknown) => {
  try {
    run();
    return "";
  } catch (error) {
    return (error as Error).message;
  }
};

/**
 * Keeps the other files valid, so that the complaint comes from the one that was replaced.
 */
const inFiles = (name: string, path: string) => ({ files: { ...ownFiles, [name]: path } });
/**
 * Alters a copy of one of the school's files and leaves the original untouched. The copy is named
 * after the key, for example `configuration.json`, and messages about its content begin with that
 * path.
 */
const changedFile = (name: string, change: (text: string) => string) => {
  const path = freshPath(`${name}.json`);
  writeFileSync(path, change(readFileSync(ownFiles[name], "utf8")));
  return inFiles(name, path);
};

// Each row has a change and the complaint it must cause. The point in a pattern doesn't match line
// breaks, so the parts around `.*` must stand in the same line, that is, in the same fault.
// Patterns that end in `$` need the `m` flag, because the message has several lines.
test.each<[Partial<Build>, RegExp]>([
  [
    { primaryColor: "yellow" },
    /school\.json: primaryColor is "yellow"\. It must be a colour .*"#3A4FA3"\.$/m,
  ],
  [{ TERMS_CONDITION: "" }, /TERMS_CONDITION is missing\. It must be an address.*: The page with the terms/],
  [{ PRIVACY_POLICY: undefined }, /PRIVACY_POLICY is missing/],
  [{ USER_NAME_MAIL_DOMAIN: undefined }, /USER_NAME_MAIL_DOMAIN is missing/],
  [{ DEEPLINK_DOMAIN: undefined }, /DEEPLINK_DOMAIN is missing/],
  [{ DEEPLINK_DOMAIN: "https://learn.test" }, /DEEPLINK_DOMAIN is "https:.*a domain without "https:/],
  [{ API_BASE_URL: "api.test" }, /API_BASE_URL is "api\.test"\. It must be an address/],
  [{ API_BASE_URL: "http://api.test" }, /API_BASE_URL is "http:.* must begin with "https:/],
  [{ API_BASE_URL: "http://localhost:80/" }, /without "\/" at its end/],
  [{ API_BASE_URL: "https://api.test/" }, /without "\/" at its end/],
  [{ SCHOOL_ID: 42 }, /SCHOOL_ID is 42\. It must be a whole number.*, in quotes: "42"\./],
  [{ PRIVACY_POLICIY: "https://a.test" }, /PRIVACY_POLICIY is no value of a build; PRIVACY_POLICY is one\./],
  [
    { IS_FB_LOGIN_ENABLED: "true", FB_APP_ID: "1" },
    /IS_FB_LOGIN_ENABLED needs FB_CLIENT_TOKEN, which is missing/,
  ],
  [
    { UPDATES_URL: "https://a.test", UPDATES_CERTIFICATE: "keys/lost.pem" },
    /UPDATES_CERTIFICATE is "keys\/lost\.pem"\. It must be the path of an existing file, from the project's root/,
  ],
  [{ APP_VERSION: "1.10.0" }, /APP_VERSION is "1\.10\.0".* The next version that works is "2\.0\.0"\.$/m],
  [{ APP_VERSION: 1.1 }, /APP_VERSION is 1\.1\. It must be a version.*, in quotes: "1\.1"/],
  [{ VERSION_CODE: "0" }, /VERSION_CODE is "0"\. It must be a whole number from 1 to/],
  [{ VERSION_CODE: "20261224001" }, /VERSION_CODE is "20261224001"/],
  [{ APP_PACKAGE_NAME: "school.new.learner" }, /APP_PACKAGE_NAME is "school\.new.* keyword of Java/],
  [{ CURRENCY: "9999" }, /CURRENCY is "9999"/],
  [{ IS_PELLUMO_APP: "1" }, /IS_PELLUMO_APP is "1"\. It must be "true" or "false"/],
  [{ Languages: "de" }, /Languages is "de"\. It must be JSON/],
  [{ Languages: '"de"' }, /Languages is ""de""\. It must be JSON/],
  [{ Languages: '{"de":{}}' }, /Languages has texts under "de"/],
  [
    { Languages: '{"en":{"errorHead":"Oops"}}' },
    /Languages is "Oops" at "en\.errorHead"\. It must be a table/,
  ],
  [{ Languages: '{"en":{"Live":{}}}' }, /Languages is \{\} at "en\.Live"\. It must be a text/],
  [inFiles("logo", ""), /files\.logo is missing\. It must name a picture of about 384 × 384/],
  [inFiles("splash", "lost.png"), /files\.splash is .*lost\.png, where no file is/],
  [inFiles("icon", ownFiles.featuregraphics), /files\.icon is a picture of 1024 × 505\. It must be a square/],
  [inFiles("icon", ownFiles.notificationIcon), /files\.icon is a picture of 96 × 96\. It must be a square/],
  [inFiles("logo", resolve("schools/harbour")), /files\.logo is schools\/harbour, where no file is/],
  [inFiles("logo", resolve("schools/harbour.json")), /files\.logo is no PNG or JPEG/],
  [{ files: { ...ownFiles, logo: 5 } } as unknown as Partial<Build>, /files\.logo is 5\. It must name/],
  [{ files: null } as unknown as Partial<Build>, /files\.logo is missing/],
  [inFiles("configuration", ""), /files\.configuration is missing/],
  [
    changedFile("configuration", (text) => `\uFEFF${text}`),
    /configuration\.json: it can't be read\. Save it/,
  ],
  [changedFile("configuration", (text) => text.replace("template_config", "old")), /no template_config/],
  [changedFile("googleServices", () => "null"), /googleServices\.json: it can't be read/],
  [
    inFiles("configuration", resolve("schools/sample/configuration.json")),
    /school_id is 7\. It must be the number 42/,
  ],
  [
    changedFile("configuration", (text) => text.replace(/"school_id": ?42/, '"school_id":"42"')),
    /configuration\.json: school_config\.school_id is "42"\. It must be the number 42/,
  ],
  [
    { APP_PACKAGE_NAME: "school.other.learner" },
    /google-services\.json: it is for school\.harbourstreet\.learner/,
  ],
])("the build is rejected with %j", (change, complaint) => {
  expect(messageOf(readChanged(change))).toMatch(complaint);
});

// The pattern in `kinds` repeats the numbers of `currencyCodes` by hand, so this test fails when
// the app gets a currency that the pattern lacks. The second loop tries numbers in the gaps and
// just past the end, such as 53 after 52.
test("every currency of the app is accepted", () => {
  for (const id of Object.values(currencyCodes)) expect(kinds.currency[0].test(String(id))).toBe(true);
  for (const id of ["0", "6", "12", "53"]) expect(kinds.currency[0].test(id)).toBe(false);
});

test("URLs of this machine cause a warning, but don't stop the build", () => {
  const warn = jest.spyOn(console, "warn").mockImplementation();
  const own = { API_BASE_URL: "https://api.test", WEB_URL: "http://localhost:80" };
  warnOfLocalAddresses(readChanged(own)());
  // The text is taken before the mock is restored, and the mock is restored before the checks, so
  // a failed check doesn't leave `console.warn` silent for later tests.
  const [[message]] = warn.mock.calls;
  warn.mockRestore();
  expect(message).toMatch(/\bWEB_URL\b.*\bfiles\.configuration\b/);
  expect(message).not.toContain("API_BASE_URL");
});

test("missing values that most schools need cause a warning, and empty values don't", () => {
  const warn = jest.spyOn(console, "warn").mockImplementation();
  for (const name of ["harbour", "sample"]) warnOfMissingValues(readSchoolBuild(`schools/${name}.json`));
  expect(warn).not.toHaveBeenCalled();
  // The first value is absent from the written file, the second is present but empty. An empty
  // value counts as a decision to do without it, so it causes no warning.
  warnOfMissingValues(readChanged({ CCAVENUE_URL: undefined, ASSETS_BUCKET_URL: "" })());
  const [[message]] = warn.mock.calls;
  warn.mockRestore();
  expect(message).toMatch(/CCAVENUE_URL: .*can't be paid/);
  expect(message).not.toContain("ASSETS_BUCKET_URL");
});

test("all errors are reported at once", () => {
  // Three lines, because one line comes before the two faults: the missing name and the invalid
  // currency.
  const faults = messageOf(readChanged({ NAME: "", CURRENCY: "euro" })).split("\n");
  expect(faults).toHaveLength(3);
});

test("the app for many schools needs no configuration", () => {
  // Removes the key itself. With `IS_PELLUMO_APP` set to "true", neither its absence nor its
  // content is checked.
  const { configuration: _, ...files } = ownFiles;
  const build = { IS_PELLUMO_APP: "true", PELLUMO_DOMAIN: "schools.test", files };
  expect(readChanged(build)().files).toMatchObject(files);
});

test("an invalid JSON file is named together with the line of the error", () => {
  const path = freshPath("school.json");
  expect(messageOf(() => readSchoolBuild(path))).toMatch(
    /school\.json is not there\. SCHOOL_BUILD must name/,
  );
  writeFileSync(path, '{\n  "SCHOOL_ID": "42"\n  "NAME": "Harbour"\n}');
  expect(messageOf(() => readSchoolBuild(path))).toMatch(/school\.json can't be read\. Line 3: .*comma/);
  writeFileSync(path, `\uFEFF${JSON.stringify(harbour)}`);
  expect(messageOf(() => readSchoolBuild(path))).toMatch(/can't be read\. Save it as UTF-8/);
  // This is valid JSON, so the parser doesn't complain, and a separate check must reject it.
  writeFileSync(path, "null");
  expect(messageOf(() => readSchoolBuild(path))).toMatch(/can't be read\. It must hold a JSON object/);
});

test("pictures are drawn only if the file has no other errors", () => {
  const { splash: _, ...others } = ownFiles;
  const change = { files: { ...ownFiles, logo: "lost.png" }, primaryColor: "yellow" };
  // With `isDrawn`, a picture's path may lead to a file that doesn't exist yet.
  const draw = (build: Partial<Build>) => () => readSchoolBuild(write(build), { isDrawn: true });
  expect(draw({ files: change.files })).not.toThrow();
  // The missing logo isn't in the list, because it is still to be drawn. Only the colour is a
  // fault.
  expect(messageOf(draw(change)).split("\n")).toEqual([
    expect.any(String),
    expect.stringContaining("primaryColor"),
  ]);
  // A path is needed even for a picture that is still to be drawn, because it tells where the
  // picture belongs.
  expect(draw({ files: others })).toThrow(/files\.splash is missing/);
});
