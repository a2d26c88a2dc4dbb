import { mkdtempSync, readFileSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import { readSchoolBuild } from "./schoolBuild";

type Build = Record<string, unknown> & { files: Record<string, string> };

const harbour: Build = JSON.parse(readFileSync("schools/harbour.json", "utf8"));
const ownFiles = Object.fromEntries(
  Object.entries(harbour.files).map(([name, path]) => [name, resolve("schools", path)]),
);

function readChanged(change: Partial<Build>) {
  const path = join(mkdtempSync(join(tmpdir(), "build-")), "school.json");
  writeFileSync(path, JSON.stringify({ ...harbour, files: ownFiles, ...change }));
  return () => readSchoolBuild(path);
}

test("a build is made of the school's own values and files alone, wherever they lie", () => {
  const { values, files } = readChanged({})();
  expect(values).toMatchObject({ SCHOOL_ID: "42", NAME: "Harbour Street Music School" });
  expect(files).toMatchObject(ownFiles);
});

test.each<[string, Partial<Build>, string]>([
  ["a colour", { primaryColor: "" }, "primaryColor"],
  ["a picture", { files: { ...ownFiles, logo: "" } }, "files.logo"],
  ["a file that it names", { files: { ...ownFiles, splash: "lost.png" } }, "files.splash"],
  ["any configuration", { files: { ...ownFiles, configuration: "" } }, "files.configuration"],
  ["its own configuration", { SCHOOL_ID: "9" }, "the configuration of school 42, not 9"],
])("no app is built for a school without %s", (_, change, complaint) => {
  expect(readChanged(change)).toThrow(complaint);
});

test("the app for many schools needs no configuration", () => {
  const { configuration: _, ...pictures } = ownFiles;
  expect(readChanged({ IS_PELLUMO_APP: "true", files: pictures })().files).toMatchObject(pictures);
});
